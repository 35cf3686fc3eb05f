using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Content.City.LootBoxes;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Hud;
using Palette = Skyline.Content.Ui.Kit.Palette;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>How markers look: the campaign's are yellow, side missions' teal, whoever is to be guarded rose, danger is red.</summary>
public static class IndicatorStyles
{
    // Metres over the place, so that the markers of one place don't lie on each other.
    private const float OnGround = 1f;
    private const float OverHead = 2f;

    /// <summary>Over the badge of somebody who offers work.</summary>
    private const float OverBadge = 0.8f;

    /// <summary>From an enemy's head to his health bar.</summary>
    private const float OnBar = 0.48f;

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

                // A boss goes about more, and has a marker of his own while the hero sense shows him.
                Arena(IndicatorType.BossFight, icons.Fist, Palette.Coral) with { MinIndicatorShowDistance = 25f },
                Alert(IndicatorType.EnemyAlert, icons.Mask, Palette.Coral, OnBar),
                Marker(IndicatorType.Delivery, icons.Map, Palette.Sun, OnGround),
                Marker(IndicatorType.ChaseCar, icons.Car, Palette.Sun, OverHead),
                Alert(IndicatorType.ObjectOfInterest, CitySprites.DrawChest(), Palette.Violet, OnGround) with
                {
                    Lifetime = HeroSensors.MarkedTime, PlayIconAnimation = false,
                },
                Marker(IndicatorType.ReachPoint, icons.Map, Palette.Sun, OnGround),
                Arena(IndicatorType.Encounter, icons.Siren, Palette.Coral),
                Marker(IndicatorType.SideMission, icons.Star, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionFight, icons.Fist, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionCarChase, icons.Car, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionProtection, icons.Heart, Palette.Rose, OverHead + OverBadge) with
                {
                    PlayIconAnimation = true,
                },
                Marker(IndicatorType.SideMissionGenerator, icons.Gear, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionBankir, icons.Star, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionSaveTheCat, icons.Heart, Palette.Teal, OverBadge),
                Marker(IndicatorType.SideMissionDelivery, icons.Map, Palette.Teal, OverBadge),
            ],
        };

        // Inside the arena the marker would point at an empty spot and be taken for an enemy's.
        IndicatorSettings Arena(IndicatorType type, Sprite icon, Color color) =>
            Marker(type, icon, color, OverHead) with { MinIndicatorShowDistance = 14f };

        IndicatorSettings Alert(IndicatorType type, Sprite icon, Color color, float height) => Marker(type, icon, color, height) with
        {
            Lifetime = 5f,
            ShowDistanceOffScreen = false,
            PlayHighlightAnimation = false,
            PlayIconAnimation = true,
        };

        IndicatorSettings Marker(IndicatorType type, Sprite icon, Color color, float height) => new()
        {
            Type = type,
            Icon = icon,
            HighlightIcon = ring,
            Offset = new Vector2(0f, height),
            MinIndicatorShowDistance = 4f,
            ShowArrow = true,
            HighlighAnimation = pulse,
            PlayHighlightAnimation = true,
            PlayAppearAnimation = true,
            IconColor = color,
            HighlightColor = color,
            ArrowColor = color,

            // Clear of the hero below it, and of an arrow that points up.
            DistancePosition = new Vector2(0f, MarkerPin.DistanceGap),
            ShowDistanceOffScreen = true,
            ShowIconOffScreen = true,
            MinDistanceShowDistance = 12f,
        };
    }
}
