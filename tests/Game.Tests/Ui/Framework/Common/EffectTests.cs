using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Utilities.Text;

namespace Skyline.Tests.Ui.Framework.Common;

public class EffectTests : GameTest
{
    private readonly Element _canvas;

    public EffectTests()
    {
        Game.Ui.ScreenSize = new Vector2(3840f, 2160f);
        _canvas = Put(null, new Canvas());
    }

    private Element Put(Element? parent, Element element, params Component[] parts)
    {
        var tree = new SceneObject("Element");
        tree.Add(element);
        Array.ForEach(parts, part => tree.Add(part));
        Game.Scenes.Add(tree, parent?.Object);
        return element;
    }

    [Fact]
    public void A_blink_runs_once_at_a_time_unless_it_may_begin_anew()
    {
        var box = new Box();
        var effect = new BlinkScreenEffect
        {
            BlinkBG = box,
            ShowColor = new Color(1f, 0f, 0f),
            HideColor = new Color(1f, 0f, 0f, 0f),
            Curve = Curve.Linear((0f, 0f), (0.5f, 1.3f), (1f, 0f)),
            Duration = 0.4f,
        };
        Put(_canvas, new Element(), box, effect);
        Assert.False(box.IsEnabled);
        effect.Blink();
        Frames(12);
        Assert.Equal((true, 1f), (box.IsEnabled, box.Color.A));
        effect.Blink();
        Assert.Equal(1f, box.Color.A);
        Frames(15);
        Assert.False(box.IsEnabled);
    }

    [Fact]
    public void A_clip_played_in_real_time_calls_back_two_frames_after_its_end()
    {
        Game.Clock.TimeScale = 0f;
        var player = new UiAnimator().With(new UiClip("Show", 0.1f).Scale(Curve.Linear((0f, 0f), (0.1f, 1f))));
        var element = Put(_canvas, new Element(), player);
        var isOver = false;
        Frames(1, 0.05f);
        Game.Coroutines.Start(player.PlayUnscaled(() => isOver = true));
        Assert.Equal(0.5f, element.Object.LocalScale.X, 0.001f);
        Frames(1, 0.05f);
        Assert.Equal(1f, element.Object.LocalScale.X, 0.001f);
        Frames(1, 0.05f);
        Assert.False(isOver);
        Frames(1, 0.05f);
        Assert.True(isOver);
    }

    [Fact]
    public void An_element_grows_with_its_content_up_to_its_widest()
    {
        var label = new Label { Text = "Hi", Size = 20f };
        var fitted = Put(
            _canvas, new Element { SizeDelta = new Vector2(0f, 30f) },
            new StackLayout(), new ContentFitter { FitsWidth = true }, new MaxWidthFitter { MaxWidth = 100f });
        Put(fitted, new Element(), label);
        Frames(3);
        Assert.Equal(label.TextSize.X, fitted.Size.X, 1.5f);
        label.Text = "A text that is far too long for it";
        Frames(3);
        Assert.Equal(100f, fitted.Size.X);
    }

    [Fact]
    public void Buttons_take_the_style_and_size_of_the_interface()
    {
        var config = ButtonStyles.Create();
        var appearance = new ControlAppearance { Box = new Box() };
        var text = new Label();
        var template = new ButtonTemplate
        {
            Config = config,
            ButtonStyle = ButtonStyleType.CTA,
            Appearance = appearance,
            Text = text,
            HasShadow = false,
        };
        var button = Put(
            _canvas, new Element { SizeDelta = new Vector2(300f, 10f) }, new Button(), appearance, appearance.Box, text, template);
        Frames(1);
        Assert.Equal(new Vector2(300f, 60f), button.Size);
        Assert.Equal(config.GetButtonSizeConfig(ButtonSizeType.Small)!.FontSize, text.Size);
        Assert.Equal((Palette.Sun, 0f), (appearance.Box.Style.Fill, appearance.Box.Style.ShadowColor.A));
        template.ApplyStyle(ButtonStyleType.Cancel);
        Assert.Equal(Palette.Coral, appearance.Box.Style.Fill);
    }

    [Fact]
    public void Measures_and_tags_follow_their_rules()
    {
        var element = new Element();
        Put(_canvas, element, new ProportionalResizer { Rect = element, PreferredScreenHeight = 1080f, PreferredSize = 100f });
        Assert.Equal(new Vector2(200f), element.SizeDelta);
        Assert.Equal("<color=#FF0000>Win</color>", StyledText.SetColor("Win", new Color(1f, 0f, 0f)));
    }
}
