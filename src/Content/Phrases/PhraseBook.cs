using System.Reflection;
using Skyline.Localization;

namespace Skyline.Content.Phrases;

/// <summary>Loads all localized phrases from the JSON tables in this folder, one per group of screens.</summary>
public static class PhraseBook
{
    private const string Folder = "Phrases/";

    /// <summary>Reads every table; keys must be unique across tables.</summary>
    public static LocalizedFrasesDatabase Load()
    {
        var assembly = Assembly.GetExecutingAssembly();
        var tables = assembly.GetManifestResourceNames().Where(static name => name.StartsWith(Folder, StringComparison.Ordinal)).Order();
        return new LocalizedFrasesDatabase(tables.SelectMany(table => PhraseTable.Read(table, Read(assembly, table))));
    }

    private static string Read(Assembly assembly, string name)
    {
        using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
