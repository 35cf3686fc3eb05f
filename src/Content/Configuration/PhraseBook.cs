using System.Reflection;
using Skyline.Localization;

namespace Skyline.Content.Configuration;

/// <summary>Loads the phrase tables: every file whose name ends in "phrases.json". A key may stand in one table only.</summary>
public static class PhraseBook
{
    public static LocalizedFrasesDatabase Load() => new(TablesOf(typeof(PhraseBook).Assembly));

    /// <summary>The game's phrases and those of a tool.</summary>
    public static LocalizedFrasesDatabase LoadWith(Assembly tool) => new(TablesOf(typeof(PhraseBook).Assembly).Concat(TablesOf(tool)));

    private static IEnumerable<LocalizedFrase> TablesOf(Assembly assembly)
    {
        var documents = new EmbeddedDocuments(assembly);
        return documents.EndingWith("phrases.json").SelectMany(path => PhraseTable.Read(path, documents.Read(path)));
    }
}
