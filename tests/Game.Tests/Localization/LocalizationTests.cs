using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;

namespace Skyline.Tests.Localization;

public class LocalizationTests
{
    private const string Table = """
        {
            "greeting": { "en": "Hello {0}", "ru": "Привет, {0}" },
            "untranslated": { "en": "Only {{English}}", "ru": "" }
        }
        """;

    [Theory]
    [InlineData("de", -1, SystemLanguage.English)]
    [InlineData("ro", -1, SystemLanguage.English)]
    [InlineData("pt", -1, SystemLanguage.Portuguese)]
    [InlineData("ru", -1, SystemLanguage.Russian)]
    [InlineData("ru", 10, SystemLanguage.English)]
    [InlineData("en", 15, (SystemLanguage)15)]
    public void The_player_s_choice_goes_before_the_computer_s_language(string system, int saved, SystemLanguage expected)
    {
        using var runtime = new Runtime(new ManualTimeSource()) { SystemLanguage = system };
        Assert.Equal(-1, LanguageController.SavedLanguage);
        LanguageController.SavedLanguage = saved;
        Assert.Equal(expected, LanguageController.Language);
    }

    [Fact]
    public void Every_label_follows_the_language_and_falls_back_to_English()
    {
        using var runtime = new Runtime(new ManualTimeSource());
        var database = new LocalizedFrasesDatabase(PhraseTable.Read("test", Table));
        var controller = new SceneObject("Language").Add(new LanguageController { Databases = [database] });
        var tree = new SceneObject("Label");
        tree.Add<Element>();
        var label = tree.Add<Label>();
        var text = tree.Add(new LocalizedCanvasTextController { Database = database, Key = "greeting", Parameter = "Ada" });
        runtime.Scenes.Add(tree);
        Assert.Equal("Hello Ada", label.Text);
        tree.IsActive = false;
        controller.SetLanguage(SystemLanguage.Russian);
        Assert.Equal("Привет, Ada", label.Text);
        text.SetKey("untranslated");
        Assert.Equal("Only {English}", label.Text);
        text.SetKey("unknown");
        Assert.Equal("Only {English}", label.Text);
    }

    [Fact]
    public void A_phrase_takes_its_first_line_of_a_language_only()
    {
        var frase = new LocalizedFrase
        {
            DefaultStr = "base",
            Lines =
            [
                new StringValue("", SystemLanguage.Russian), new StringValue("вторая", SystemLanguage.Russian),
                new StringValue("other", SystemLanguage.English),
            ],
        };
        Assert.Equal(("base", "base"), (frase.GetValueByLang(SystemLanguage.Russian), frase.GetValueByLang(SystemLanguage.English)));
        frase.SetLangValue(SystemLanguage.Russian, "первая");
        frase.SetLangValue(SystemLanguage.French, "premier");
        Assert.Equal(("первая", "premier"), (frase.GetValueByLang(SystemLanguage.Russian), frase.GetValueByLang(SystemLanguage.French)));
    }

    [Theory]
    [InlineData("""{ "a": { "en": "x" }, "a": { "en": "y" } }""", "'a'")]
    [InlineData("""{ "a": { "ru": "x" } }""", "no English text")]
    [InlineData("""{ "a": { "en": "x", "xx": "y" } }""", "'xx'")]
    [InlineData("""{ "a": "x" }""", "no languages")]
    public void A_mistake_in_a_table_is_named_with_its_phrase(string json, string message)
    {
        var error = Assert.Throws<FormatException>(() => PhraseTable.Read("menu.json", json).ToList());
        Assert.Contains("menu.json", error.Message);
        Assert.Contains(message, error.Message);
    }
}
