/*
 * Copies the injected pairs into a dictionary at construction, so Get finds an asset only under
 * the exact type it was listed with, and a type listed twice makes the constructor throw.
 */
using Skyline.Engine.Core.Injection;

namespace Skyline.Configuration;

/// <inheritdoc cref="IConfigProviderService"/>
public sealed class ConfigProviderService([WithId(ConfigTypes.All)] IReadOnlyList<KeyValuePair<Type, object?>> configs)
    : IConfigProviderService
{
    private readonly Dictionary<Type, object?> _configs = new(configs);

    public T? Get<T>()
        where T : class =>
        (T?)_configs.GetValueOrDefault(typeof(T));
}
