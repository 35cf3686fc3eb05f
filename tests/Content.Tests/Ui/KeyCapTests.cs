using Skyline.Content.Configuration;
using Skyline.Content.Controls;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.TestSupport;

namespace Skyline.Content.Tests.Ui;

public sealed class KeyCapTests : GameTest
{
    [Fact]
    public void A_key_is_named_as_on_the_players_keyboard_even_if_he_switches_its_layout_meanwhile()
    {
        var window = new SceneObject("Window");
        var cap = KeyCap.Create(new UiKit(PhraseBook.Load(), new UiIcons()), window.Add<Element>(), InputActions.Up);
        cap.Construct(DefaultBindings.Create().KeyboardConfig);
        Game.Scenes.Add(window);
        var label = cap.Object.GetInChildren<Label>()!;

        // The last two are no letter at all and one that the font hasn't got.
        var shown = "WZ,É\0\uF8FD".Select(print =>
        {
            Game.Input.KeyLabels = new string(print, 26);
            Frames(1);
            return label.Text;
        });
        Assert.Equal(["W", "Z", ",", "É", "W", "W"], shown);
    }
}
