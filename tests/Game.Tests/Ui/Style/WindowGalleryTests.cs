using System.Numerics;
using Skyline.Content.Phrases;
using Skyline.Content.Windows.Gallery;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Time;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;
using Skyline.Localization;

namespace Skyline.Tests.Ui.Style;

public class WindowGalleryTests
{
    [Theory]
    [InlineData("en", 1280f, 720f)]
    [InlineData("ru", 1280f, 720f)]
    [InlineData("en", 3840f, 2160f)]
    [InlineData("ru", 2560f, 1600f)]
    public void Every_text_fits_into_its_place_in_every_language_and_size(string language, float width, float height)
    {
        using var runtime = new Runtime(new ManualTimeSource()) { SystemLanguage = language };
        runtime.Windows.ScreenSize = new Vector2(width, height);
        WindowGallery.Open(runtime);
        runtime.Frame(1f / 60f);
        runtime.Scenes.FindAll<Button>().Single(b => b.Object.Name == "Leave").Click();
        runtime.Frame(1f / 60f);

        var labels = runtime.Scenes.FindAll<Label>();
        Assert.True(labels.Count > 40);
        Assert.All(labels, label =>
        {
            Assert.NotEqual("", label.Text);
            var (needed, room) = (label.TextSize, label.Element.Size);
            Assert.True(needed.X <= room.X + 2f && needed.Y <= room.Y + 2f, $"'{label.Text}' needs {needed} and has {room}.");
        });
    }

    [Fact]
    public void The_gallery_can_be_used_by_keys_alone()
    {
        using var runtime = new Runtime(new ManualTimeSource());
        var errors = new List<string>();
        void Note(LogLevel level, string message) => errors.Add(message);
        Log.Written += Note;
        WindowGallery.Open(runtime);
        var reached = new HashSet<string>();
        runtime.Frame(1f / 60f);
        var (right, down) = (Vector2.UnitX, -Vector2.UnitY);
        foreach (var way in new[] { right, down, right, down, down, -right, down })
        {
            for (var i = 0; i < 8; i++)
            {
                runtime.Windows.MoveFocus(way);
                runtime.Frame(1f / 60f);
                reached.Add(runtime.Windows.Focus!.Object.Name);
            }
        }

        Log.Written -= Note;
        Assert.True(reached.Count > 8, string.Join(", ", reached));
        Assert.Empty(errors);
    }

    [Fact]
    public void Every_phrase_is_there_in_English_and_Russian() => Assert.All(PhraseBook.Load().Frases, frase =>
    {
        Assert.NotEqual("", frase.DefaultStr);
        Assert.Contains(frase.Lines, line => line.Language == SystemLanguage.Russian && !string.IsNullOrEmpty(line.Val));
    });
}
