/*
 * Checks two kinds of UI scale animation frame by frame. Both tests put a small tree into the
 * game's scenes, advance time with Frames and read the scale of the scene object. The second also
 * gathers scales and the stop event in Story, so that their order can be compared as one text.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.TestSupport;
using Skyline.Utilities.UiAnimations;

namespace Skyline.Tests.Utilities;

public sealed class UiAnimationTests : GameTest
{
    [Fact]
    public void A_release_in_mid_press_returns_from_the_scale_reached()
    {
        var linear = Curve.Linear((0f, 0f), (1f, 1f));
        var tree = new SceneObject("UI");
        var settings = tree.Add(new UiSettings
        {
            TouchImageLerp = linear, TouchUpImageLerp = linear, ScaleDlt = Vector3.One, TouchAnimationDuration = 1f,
            TouchUpAnimationDuration = 1f,
        });
        var button = new SceneObject("Button", tree);
        button.Add<Element>();
        button.Add<Button>();
        Game.Scenes.Add(tree);
        settings.AddScaleEffectOnButtons();
        // The repeated call must not add a second AnimatedImage, which Assert.Single checks.
        settings.AddScaleEffectOnButtons();
        var image = Assert.Single(button.Components.OfType<AnimatedImage>());

        image.SetPressed(true);
        Frames(10);
        Assert.Equal(1f, button.LocalScale.X);

        // With a time scale of 0 the effect has to run on unscaled time.
        Game.Clock.TimeScale = 0f;
        image.IsInteractable = true;
        image.SetPressed(true);
        Frames(30);
        image.SetPressed(false);
        Frames(30);
        // 30 frames are half of the 1 s duration: the press gets from 1 to 1.5, and the release
        // covers half the way back from there.
        Assert.Equal(1.25f, button.LocalScale.X, 0.03f);
    }

    [Theory]
    [InlineData(true, UIScalableObject.LoopMode.PingPong, "0 1 2 3 4 3 2 1 0 1")]
    [InlineData(true, UIScalableObject.LoopMode.Repeat, "0 1 2 3 0 1 2 3 0 1")]
    [InlineData(false, UIScalableObject.LoopMode.Repeat, "0 1 2 3 stop 3 3 3 3 3 3")]
    public void A_scale_animation_turns_jumps_or_stops_at_its_end(bool loop, UIScalableObject.LoopMode mode, string scales)
    {
        var thing = new SceneObject("Thing");
        thing.Add(new UIScalableObject { Loop = loop, LoopType = mode, FinalScale = new Vector3(4f), AnimationLength = 0.25f })
            .StopEvent += () => Story.Add("stop");
        Game.Scenes.Add(thing);
        for (var frame = 0; frame < 10; frame++)
        {
            // Each frame is a quarter of the length and adds 1. The scale is noted before the
            // frame, so a stop due at 4 is told after the 3 and leaves the scale there.
            Story.Add($"{thing.LocalScale.X:0}");
            Frames(1, 0.0625f);
        }

        Assert.Equal(scales, Told());
    }
}
