using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.TestSupport;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Vignette;

namespace Skyline.Tests.Ui;

public sealed class VignetteTests : GameTest
{
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    public void A_second_request_restarts_the_blink_only_if_it_interrupts(bool interrupts, bool loops, bool isStillOn)
    {
        var root = Game.Scenes.Add(new SceneObject("Vignette"));
        var image = new SceneObject("Image", root).Add<Element>().Object.Add<Image>();
        var view = root.Add(new VignettePopupView { Image = image });
        Assert.False(image.Object.IsActive);

        view.Blink(Blink(interrupts: false, loops: false));
        Frames(30);
        view.Blink(Blink(interrupts, loops));
        Frames(45);

        Assert.Empty(Logged);
        Assert.Equal(isStillOn, image.Object.IsActive);
    }

    private static VignetteBlinkConfig Blink(bool interrupts, bool loops) =>
        new() { Duration = 1f, Curve = Curve.Linear((0f, 0f), (1f, 1f)), InterruptPreviousBlink = interrupts, Loop = loops };
}
