using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Hud.HealthBars;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>The health bars that float over units, and the red pulse around the screen while the hero is in danger.</summary>
public static class HealthBarWindows
{
    private const float Width = 104f;
    private const int ShieldSegmentCount = 3;

    public static WindowList Create(UiKit kit) => new() { Popups = [(PopupLayer.World, Popup())], Components = [Bar(kit)] };

    private static Template<HealthBarSetPopupView> Popup() => UiKit.Popup("HealthBars", static root =>
    {
        var vignette = UiKit.Icon(root, "Danger", Vignette());
        vignette.KeepsAspect = false;
        vignette.Element.Fill();
        return new HealthBarSetPopupView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            ParentTransform = UiKit.Node(root, "Bars").Fill().Object,
            DangerousEffect = root.Object.Add(new BlinkScreenEffect
            {
                BlinkBG = vignette,
                ShowColor = Palette.Crimson with { A = 0.7f },
                HideColor = Palette.Crimson with { A = 0f },

                // A heartbeat.
                Curve = Curve.Smooth((0f, 0f), (0.12f, 1f), (0.26f, 0.5f), (0.38f, 0.8f), (1f, 0f)),
                Duration = 1.1f,
                StopActiveAction = true,
            }),
        };
    });

    private static Template<HealthBarView> Bar(UiKit kit) =>
        UiKit.Template("HealthBar", root => Bar(kit, root));

    private static HealthBarView Bar(UiKit kit, Element root)
    {
        root.SizeDelta = new Vector2(Width, 11f);
        var face = UiKit.Node(root, "Face").Fill();
        var health = BarWidgets.HealthBar(face, "Health", isFading: true);
        var bar = health.Object.Require<Element>().Fill();
        var attack = UiKit.Icon(face, "Attack", kit.Icons.Burst);
        attack.Element.Pin(AnchorPoint.Left, -42f, 0f, 36f, 36f);
        face.Object.Add(new BarPlace(root, face, bar, face.Object.Add<ElementGroup>()));
        return new HealthBarView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            HealthView = health,
            ShieldSegments = [.. Enumerable.Range(0, ShieldSegmentCount).Select(i => AddShieldSegment(face, i))],
            AttackIcon = attack.Object,
            HeadOffset = new Vector3(0f, 0.48f, 0f),
        };
    }

    private static HealthBar AddShieldSegment(Element root, int index)
    {
        const float Gap = 7f;
        const float Pitch = (Width + Gap) / ShieldSegmentCount;
        var segment = BarWidgets.HealthBar(root, "Shield", isFading: true, isQuiet: true);
        segment.Object.Require<Element>().Pin(AnchorPoint.BottomLeft, 4f + index * Pitch, 17f, Pitch - Gap, 7f);
        return segment;
    }

    internal static TextureSprite Vignette()
    {
        const int Size = 64;
        var texture = new Texture("Vignette", Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var fromCenter = (new Vector2(x, y) / (Size - 1) * 2f - Vector2.One).Length();
                texture[x, y] = Color.White.WithAlpha(Maths.SmoothStep(0f, 1f, Maths.InverseLerp(0.8f, 1.45f, fromCenter)));
            }
        }

        return new TextureSprite(texture);
    }
}
