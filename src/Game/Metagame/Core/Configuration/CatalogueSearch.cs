using System.Globalization;

namespace Skyline.Metagame.Core.Configuration;

/// <summary>Lookups in configuration lists that throw descriptive errors for missing entries.</summary>
internal static class CatalogueSearch
{
    /// <summary>The single matching entry; throws if there is none or more than one.</summary>
    public static T GetSingle<T>(this IEnumerable<T> catalogue, Func<T, bool> matches, string searchedBy, object? value)
        where T : class =>
        catalogue.SingleOrDefault(matches) ?? throw NotFound<T>(searchedBy, value);

    /// <summary>The last matching entry, which of entries in rising order is the highest.</summary>
    public static T GetLast<T>(this IEnumerable<T> catalogue, Func<T, bool> matches, string searchedBy, object? value)
        where T : class =>
        catalogue.LastOrDefault(matches) ?? throw NotFound<T>(searchedBy, value);

    public static ConfigurationException NotFound<T>(string searchedBy, object? value) =>
        new(string.Create(CultureInfo.InvariantCulture, $"Can't find {typeof(T).Name} {searchedBy} {value}"));
}
