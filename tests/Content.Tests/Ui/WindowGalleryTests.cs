using System.Numerics;
using Skyline.Content.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Input;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Showroom.Gallery;
using Skyline.Ui.Links;

namespace Skyline.Content.Tests.Ui;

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
        runtime.Ui.ScreenSize = new Vector2(width, height);
        using var gallery = WindowGallery.Open(runtime);
        foreach (var button in new[] { "Exit", "Stay", "Lists", "Offer" })
        {
            Click(runtime, button);
            var labels = runtime.Scenes.FindAll<Label>();
            Assert.NotEmpty(labels);
            Assert.All(labels, label =>
            {
                Assert.NotEqual("", label.Text);
                var (needed, room) = (label.TextSize, label.Element.Size);
                Assert.True(needed.X <= room.X + 2f && needed.Y <= room.Y + 2f, $"'{label.Text}' needs {needed} and has {room}.");
            });
        }
    }

    [Theory]
    [InlineData("Play")]
    [InlineData("Lists")]
    [InlineData("Settings")]
    public void Keys_lead_to_every_control_of_the_screen_behind_a_button(string button)
    {
        using var runtime = new Runtime(new ManualTimeSource());
        using var gallery = WindowGallery.Open(runtime);
        Click(runtime, button);
        runtime.Ui.MoveFocus(Vector2.UnitX);
        var reached = new List<Control> { runtime.Ui.Focus! };
        for (var i = 0; i < reached.Count; i++)
        {
            foreach (var direction in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
            {
                runtime.Ui.Focus = reached[i];
                runtime.Ui.MoveFocus(direction);
                if (!reached.Contains(runtime.Ui.Focus))
                {
                    reached.Add(runtime.Ui.Focus);
                }

                // A list needs a few frames to scroll the focused control into view.
                for (var frame = 0; frame < 5; frame++)
                {
                    runtime.Frame(0.1f);
                }
            }
        }

        Assert.Empty(runtime.Scenes.FindAll<Control>().Where(static c => c is { IsFocusable: true, CanBeUsed: true }).Except(reached));
    }

    [Theory]
    [InlineData(0.1f, null)]
    [InlineData(0.9f, "https://rsms.me/inter/")]
    public void A_click_on_a_text_opens_only_the_link_under_the_pointer(float alongText, string? expected)
    {
        using var runtime = new Runtime(new ManualTimeSource());
        using var gallery = WindowGallery.Open(runtime);
        Uri? opened = null;
        runtime.UrlRequested += address => opened = address;
        Click(runtime, "Settings");
        var text = runtime.Scenes.Find<OpenHyperlink>()!.Object.Require<Label>();
        var area = text.Element.Rect;
        foreach (var isDown in new[] { false, true, false })
        {
            runtime.Ui.SetPointer(1, text.Element.ToScreen(new Vector2(area.X + text.TextSize.X * alongText, area.Center.Y)), isDown);
            runtime.Frame(0.1f);
        }

        Assert.Equal(expected, opened?.AbsoluteUri);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void The_unlock_screens_follow_each_other_and_their_texts_fit(string language)
    {
        using var runtime = new Runtime(new ManualTimeSource()) { SystemLanguage = language };
        using var gallery = UnlockGallery.Open(runtime);
        foreach (var screen in new[] { "UnlockGadget", "UnlockFeature", "UnlockSkill" })
        {
            Click(runtime, "Main");
            Assert.Contains(runtime.Scenes.FindAll<Element>(), element => element.Object.Name == screen);
            Assert.DoesNotContain(runtime.Scenes.FindAll<Label>(), static label => label.TextSize.X > label.Element.Size.X + 2f);
        }

        Assert.DoesNotContain(runtime.Scenes.FindAll<Element>(), static element => element.Object.Name == "UnlockGadget");
        runtime.Input.Set(Key.Escape, true);
        runtime.Frame(0.1f);
        runtime.Frame(0.1f);
        Assert.Contains(runtime.Scenes.FindAll<Element>(), static element => element.Object.Name == "UnlockGadget");
    }

    [Fact]
    public void Every_phrase_is_there_in_English_and_Russian() => Assert.All(PhraseBook.Load().Frases, frase =>
    {
        Assert.NotEqual("", frase.DefaultStr);
        Assert.Contains(frase.Lines, line => line.Language == SystemLanguage.Russian && !string.IsNullOrEmpty(line.Val));
    });

    private static void Click(Runtime runtime, string button)
    {
        runtime.Frame(0.1f);
        runtime.Scenes.FindAll<Button>().Single(b => b.Object.Name == button).Click();

        // Until the next window listens.
        for (var frame = 0; frame < 9; frame++)
        {
            runtime.Frame(0.1f);
        }
    }
}
