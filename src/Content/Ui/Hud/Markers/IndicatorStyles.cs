using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Hud;
using Palette = Skyline.Content.Ui.Kit.Palette;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>How markers look: the campaign's are yellow, side missions' teal, danger is red.</summary>
public static class IndicatorStyles
{
    public static IndicatorsConfig Create(UiIcons icons)
    {
        var ring = MarkerSprites.Ring();
        var pulse = new UiClip("Marker pulse", 1.2f) { Loops = true }
            .Scale(Curve.Smooth((0f, 1f), (1.2f, 1.8f))).Opacity(Curve.Linear((0f, 0.8f), (1.2f, 0f)));
        return new IndicatorsConfig
        {
            IndicatorSettingsList =
            [
                Arena(IndicatorType.Fight, icons.Fist, Palette.Sun),
                Arena(IndicatorType.BossFight, icons.Fist, Palette.Coral),
                Alert(IndicatorType.EnemyAlert, icons.Bolt, Palette.Coral),
                Marker(IndicatorType.Delivery, icons.Map, Palette.Sun),
                Marker(IndicatorType.ChaseCar, icons.Bolt, Palette.Sun),
                Alert(IndicatorType.ObjectOfInterest, icons.Star, Palette.Violet),
                Marker(IndicatorType.ReachPoint, icons.Map, Palette.Sun),
                Arena(IndicatorType.Encounter, icons.Bolt, Palette.Coral),
                Marker(IndicatorType.SideMission, icons.Star, Palette.Teal),
                Arena(IndicatorType.SideMissionFight, icons.Fist, Palette.Teal),
                Marker(IndicatorType.SideMissionCarChase, icons.Bolt, Palette.Teal),
                Marker(IndicatorType.SideMissionProtection, icons.Heart, Palette.Teal),
                Arena(IndicatorType.SideMissionGenerator, icons.Gear, Palette.Teal),
                Marker(IndicatorType.SideMissionBankir, icons.Star, Palette.Teal),
                Marker(IndicatorType.SideMissionSaveTheCat, icons.Heart, Palette.Teal),
                Marker(IndicatorType.SideMissionDelivery, icons.Map, Palette.Teal),
            ],
        };

        // Inside the arena the marker would point at an empty spot and be taken for an enemy's.
        IndicatorSettings Arena(IndicatorType type, Sprite icon, Color color) =>
            Marker(type, icon, color) with { MinIndicatorShowDistance = 14f };

        IndicatorSettings Alert(IndicatorType type, Sprite icon, Color color) => Marker(type, icon, color) with
        {
            Offset = new Vector2(0f, 0.3f),
            Lifetime = 6f,
            ShowDistanceOffScreen = false,
            PlayHighlightAnimation = false,
            PlayIconAnimation = true,
        };

        IndicatorSettings Marker(IndicatorType type, Sprite icon, Color color) => new()
        {
            Type = type,
            Icon = icon,
            HighlightIcon = ring,

            // At the head of whoever stands there, so that a near one stays in the picture.
            Offset = new Vector2(0f, 2f),
            MinIndicatorShowDistance = 4f,
            ShowArrow = true,
            HighlighAnimation = pulse,
            PlayHighlightAnimation = true,
            PlayAppearAnimation = true,
            IconColor = color,
            HighlightColor = color,
            ArrowColor = color,

            // Clear of the hero below it, and of an arrow that points up.
            DistancePosition = new Vector2(0f, MarkerRise.DistanceGap),
            ShowDistanceOffScreen = true,
            ShowIconOffScreen = true,
            MinDistanceShowDistance = 12f,
        };
    }
}
