/*
 * Checks how safe area insets become anchors, given as fractions of the screen. One element is
 * fitted through the canvas and one through its own component, and the screen is then resized
 * twice, first keeping its orientation and then changing it.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.TestSupport;
using Skyline.Utilities.Screens;

namespace Skyline.Tests.Utilities.Screens;

public sealed class SafeAreaTests : GameTest
{
    [Fact]
    public void Elements_are_fitted_at_start_and_on_orientation_change_but_not_on_resize()
    {
        Game.Ui.ScreenSize = new Vector2(1000f, 2000f);
        Game.Ui.SafeAreaInsets = new Margins(125f, 500f, 0f, 0f);
        var root = new SceneObject("Canvas");
        root.Add<Canvas>();
        var whole = new SceneObject("Whole", root).Add<Element>();
        var across = new SceneObject("Across", root).Add<Element>();
        root.Add(new CanvasSafeArea { SafeAreaTransform = whole });
        across.Object.Add<UiRectSafeArea>();
        Game.Scenes.Add(root);
        // Left is 125 / 1000 = 0.125 and the top is 1 - 500 / 2000 = 0.75. The other element is
        // fitted horizontally alone, so its top stays at 1.
        Assert.Equal((0.125f, 0f, 1f, 0.75f), Anchors(whole));
        Assert.Equal((0.125f, 0f, 1f, 1f), Anchors(across));

        Game.Ui.ScreenSize = new Vector2(1000f, 4000f);
        Frames(1);
        // Still portrait, so the anchors are kept; a new fit would have given 1 - 500 / 4000 =
        // 0.875.
        Assert.Equal((0.125f, 0f, 1f, 0.75f), Anchors(whole));

        Game.Ui.ScreenSize = new Vector2(2000f, 1000f);
        Frames(1);
        // Landscape brings a new fit: 125 / 2000 = 0.0625 and 1 - 500 / 1000 = 0.5.
        Assert.Equal((0.0625f, 0f, 1f, 0.5f), Anchors(whole));
    }

    private static (float, float, float, float) Anchors(Element e) => (e.AnchorMin.X, e.AnchorMin.Y, e.AnchorMax.X, e.AnchorMax.Y);
}
