using Skyline.Content.Ui.Cutscenes;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Popups;

namespace Skyline.Content.Ui.Startup;

/// <summary>Scene transitions: slanted panels that wipe across the screen, and a black fade for cutscenes.</summary>
internal static class FadeWindow
{
    private const float Duration = 0.42f;
    private const float TravelDistance = 3000f;

    public static Template<FadePopupView> Create() => new("Fade", () =>
    {
        var tree = new SceneObject("Fade") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        AddPage(root, "Coral", Palette.Coral);
        AddPage(root, "Sun", Palette.Sun);
        var page = AddPage(root, "Ink", Palette.Night);
        page.Object.Add(new Halftone { Color = Palette.Steel with { A = 0.25f }, Spacing = 44f, Reach = 0.5f });
        var player = tree.Add<UiAnimator>().With(
            Sweep(FadePopupView.ShowClip, -TravelDistance, 0f), Sweep(FadePopupView.HideClip, 0f, TravelDistance));
        tree.Add(new FadePopupView { Animator = player });
        return tree;
    });

    public static Template<CinematicFadePopupView> CreateCinematic() => new("CinematicFade", () =>
    {
        var tree = new SceneObject("CinematicFade") { IsActive = false };
        HiddenWhilePaused.AddTo(tree.Add<Element>().Fill()).Object.Add(new Box { Style = new BoxStyle { Fill = Color.Black } });
        var group = tree.Add(new ElementGroup { Opacity = 0f });
        tree.Add(new CinematicFadePopupView { ViewCanvasGroup = group });
        return tree;
    });

    /// <summary>Wide enough to cover the widest screen despite its slanted edges.</summary>
    private static Element AddPage(Element root, string name, Color color)
    {
        var page = UiKit.Shape(root, name, new BoxStyle { Fill = color, Slant = 0.3f });
        return page.Fill(new Margins(-420f, -20f));
    }

    /// <summary>The coloured panels lead when the wipe closes and trail when it opens.</summary>
    private static UiClip Sweep(string name, float from, float to)
    {
        var lead = to == 0f ? 0f : 0.1f;
        return new UiClip(name, Duration)
            .ShiftX(Curve.Smooth((0f, from), (lead, from), (0.24f + lead, to)), "Coral")
            .ShiftX(Curve.Smooth((0f, from), (0.08f, from), (0.32f, to)), "Sun")
            .ShiftX(Curve.Smooth((0f, from), (0.16f - lead, from), (Duration - lead, to)), "Ink");
    }
}
