using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Counters;

namespace Skyline.Content.Ui.Kit;

/// <summary>Builds rows of slanted pips that flare up when they are lit.</summary>
public static class Pips
{
    public static PipRow Create(Element row, int count, Vector2 size)
    {
        var show = new UiClip(PipRow.ShowItemAnimationName, 0.25f)
            .Opacity(Curve.Constant(1f), "Light")
            .Scale(Curve.Smooth((0f, 2f), (0.16f, 0.9f), (0.25f, 1f)), "Light");
        var hide = new UiClip(PipRow.HideItemAnimationName, 0f).Opacity(Curve.Constant(0f), "Light");
        return new PipRow([.. Enumerable.Range(0, count).Select(_ => AddPip(row, size, show, hide))]);
    }

    private static SceneObject AddPip(Element row, Vector2 size, UiClip show, UiClip hide)
    {
        var socket = new BoxStyle { Fill = Palette.Slate, Radius = 4f, Slant = 0.25f, Outline = 4f, OutlineColor = Palette.Ink };
        var pip = UiKit.Node(row, "Pip");
        pip.SizeDelta = size;
        pip.Object.Add(new Box { Style = socket });
        pip.Object.Add(new ElementGroup { BlocksInput = false });
        pip.Object.Add<UiAnimator>().With(show, hide);
        UiKit.Shape(pip, "Light", socket with { Fill = Palette.Sun, FillEnd = Palette.SunDeep }).Fill().Object.Add<ElementGroup>();
        return pip.Object;
    }
}
