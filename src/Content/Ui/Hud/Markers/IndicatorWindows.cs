using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Hud.Indicators;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>The markers on mission goals and alerts, and the reticle on the zip point.</summary>
public static class IndicatorWindows
{
    /// <summary>Over the skill buttons, under which a goal couldn't be found.</summary>
    public static WindowList Create(UiKit kit) =>
        new() { Popups = [(PopupLayer.Hud, Popup())], Components = [Marker(kit)] };

    private static Template<IndicatorsPopupView> Popup() => UiKit.Popup("Indicators", root =>
    {
        var line = UiKit.Node(root, "Guide line").Object.Add(new Polyline { Color = Palette.Sun, Thickness = 6f });
        var markers = UiKit.Node(root, "Markers").Fill();

        // Over the markers, as a mission's goal is often where a zip leads.
        var reticle = UiKit.Node(root, "Zip point");
        reticle.AnchorMin = Vector2.Zero;
        reticle.AnchorMax = Vector2.Zero;
        reticle.SizeDelta = new Vector2(62f);
        var onCar = AddReticle(reticle, Palette.Sun, 1.5f);
        onCar.Add(new SkillTutorialTargetObjectView(IndicatorsPopupViewMediator.ChaseCarIndicatorName));
        var general = AddReticle(reticle, Palette.Paper, 1f);
        general.Add(new ReticleFade(reticle, general.Add<ElementGroup>()));
        return new IndicatorsPopupView
        {
            ViewCanvasGroup = root.Object.Add(new ElementGroup { BlocksInput = false }),
            Markers = markers.Object,
            UiLineRenderer = line,
            WebChaseIndicatorOffset = new Vector2(-50f, 50f),
            WebIndicatorView = reticle.Object.Add(new WebIndicatorView
            {
                RectTransform = reticle,
                GeneralStyle = general,
                MissionStyle = onCar,
            }),
        };
    });

    private static SceneObject AddReticle(Element parent, Color color, float scale)
    {
        var image = UiKit.Icon(parent, "Reticle", MarkerSprites.Reticle(), color);
        image.Element.Fill();
        image.Object.Add(new PulseView
        {
            BaseScale = new Vector3(scale),
            ScaleAnimationConfig = new ScaleAnimationConfig { Scale = new Vector3(scale * 0.85f), Duration = 0.45f, Ease = Ease.InOutSine },
        });
        return image.Object;
    }

    private static Template<IndicatorView> Marker(UiKit kit)
    {
        var (badge, ahead, back) = (MarkerSprites.Badge(), MarkerSprites.Arrow(), MarkerSprites.TurnBack());
        var appear = new UiClip("Appear", 0.35f).Scale(Curve.Smooth((0f, 0.3f), (0.22f, 1.12f), (0.35f, 1f)));
        var bob = new UiClip("Bob", 0.5f) { Loops = true }.Scale(Curve.Smooth((0f, 1f), (0.25f, 1.25f), (0.5f, 1f)));
        var beckon = new UiClip("Beckon", 0.9f) { Loops = true }.ShiftY(Curve.Smooth((0f, -8f), (0.3f, 0f), (0.9f, -8f)));
        return UiKit.Template("Indicator", root =>
        {
            root.SizeDelta = new Vector2(64f);
            var stem = UiKit.Icon(root, "Stem", MarkerSprites.Stem());
            stem.KeepsAspect = false;
            var face = UiKit.Node(root, "Face").Fill();
            var body = UiKit.Node(face, "Body").Fill();
            var highlight = UiKit.Icon(body, "Highlight", null);
            highlight.Element.Fill();
            var pivot = UiKit.Node(body, "Direction").Fill();
            var arrow = UiKit.Icon(pivot, "Arrow", ahead);
            arrow.Element.Pin(AnchorPoint.Top, 0f, MarkerPin.HalfIcon - MarkerPin.ArrowReach, MarkerPin.ArrowSize, MarkerPin.ArrowSize);
            arrow.Object.Add<UiAnimator>().With(beckon);
            arrow.Object.Add<AutoPlay>();
            pivot.Object.Add(new EdgeArrow(arrow, ahead, back));
            var plate = UiKit.Icon(body, "Badge", badge);
            plate.Element.Fill();
            face.Object.Add(new MarkerPin(root, stem, face.Object.Add<ElementGroup>(), plate, pivot.Object));
            var icon = UiKit.Icon(body, "Icon", null);
            icon.Element.Fill(15f);
            var distance = kit.Text(face, "Distance", TextRole.Caption);
            distance.Alignment = AnchorPoint.Center;
            distance.IsWrapped = false;
            distance.Size = 24f;
            distance.Element.SizeDelta = new Vector2(140f, 30f);
            return new IndicatorView
            {
                CanvasGroup = root.Object.Add<ElementGroup>(),
                RectTransform = root,
                IconImage = icon,
                IconAnimator = icon.Object.Add<UiAnimator>().With(bob),
                Highlight = highlight,
                HighlightAnimator = highlight.Object.Add<UiAnimator>(),
                AppearAnimator = body.Object.Add<UiAnimator>().With(appear),
                ArrowImage = arrow,
                DirectionArrow = pivot.Object,
                DistanceLabel = distance,
                DistanceUnit = kit.FindPhrase("marker.metres"),
                IconSize = root.SizeDelta,
                ArrowOffset = new Vector2(2f * (MarkerPin.ArrowReach - MarkerPin.HalfIcon)),

                // Most places are as high as the hero: so their markers stand below the squad's cards and above the skill buttons.
                EllipseOffset = new Vector2(20f, 90f),
                ScreenBoundsOffset = new Vector2(0f, -60f),
            };
        });
    }
}
