using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Json;

/// <summary>Writes type tags as bare class names and resolves them against an allowlist.</summary>
/// <remarks>Documents are untrusted input: only the listed classes are ever instantiated.</remarks>
public sealed class TypeNameSerializationBinder : ISerializationBinder
{
    private readonly Dictionary<string, Type> _typesByName = [];

    public TypeNameSerializationBinder(IEnumerable<Type> taggedTypes)
    {
        AssertUtils.NotNull(taggedTypes, nameof(taggedTypes));

        foreach (var type in taggedTypes)
        {
            _typesByName.TryAdd(type.Name, type);
        }
    }

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        assemblyName = null;
        typeName = serializedType.Name;
    }

    public Type BindToType(string? assemblyName, string typeName) =>
        _typesByName.TryGetValue(typeName, out var type)
            ? type
            : throw new JsonSerializationException($"Can't resolve type for assemblyName:{assemblyName}, typeName:{typeName}");
}
