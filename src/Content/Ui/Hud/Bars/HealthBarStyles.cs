using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Numerics;
using Skyline.Ui.Hud;
using Palette = Skyline.Content.Ui.Kit.Palette;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>How the bars of heroes, enemies, shields and cars look.</summary>
public static class HealthBarStyles
{
    public static HealthBarSettings Create()
    {
        // A beaten enemy's bar fades as he falls.
        var enemy = Bar(Palette.CoralDeep, Palette.Coral) with
        {
            ResetAlphaDuration = 0.4f,
            LowHealthAlpha = new() { [0f] = 0f, [0.3f] = 1f },
        };

        // The hero's own overhead bar only comes up after a hit, briefly and faintly as it may lie on his attacker, and stays while
        // health is low.
        var player = Bar(Palette.TealDeep, Palette.Teal) with { DefaultAlpha = 0f, TakeHitAlpha = 0.6f, ResetAlphaDuration = 0.4f };
        return new HealthBarSettings(
            player with { LowHealthAnimation = player.LowHealthAnimation with { IsActive = true } },
            enemy,
            Bar(Palette.Iris, Palette.Sky) with { DefaultAlpha = 1f },

            // Clear of the reticle and the marker on the car's roof.
            Bar(Palette.SunDeep, Palette.Sun) with { DefaultAlpha = 1f, DistanceToHide = 120f, Lift = 100f });
    }

    private static HealthBarConfiguration Bar(Color from, Color to)
    {
        var pop = Curve.Smooth((0f, 0f), (0.25f, 1f), (1f, 0f));
        return new HealthBarConfiguration
        {
            // The last few points of health stay wide enough to be seen.
            HealthPattern = Curve.Linear((0f, 0f), (0.01f, 0.04f), (1f, 1f)),
            PlayInitializeAnimation = true,
            InitializeAnimation = new ShowHealthBarAnimationConfiguration
            {
                AnimationDuration = 0.3f,
                Color = new Gradient((0f, Palette.Sun), (1f, Color.White)),
                FillHealthPattern = Curve.Smooth((0f, 0f), (1f, 1f)),
                PanelScale = new Vector3(0.15f, 0.3f, 0f),
                ScalePattern = pop,
                SeparatorScale = new Vector3(0f, 0.6f, 0f),
                SeparatorScalePattern = pop,
            },
            DefaultAlpha = 0.85f,
            ResetAlphaDuration = 1.2f,
            ImpactMainDuration = 0.08f,
            ImpactDelay = 0.35f,
            ImpactShowDuration = 0.3f,
            SeparatorScale = new Vector3(0.5f, 1f, 0f),
            SeparatorScalePattern = pop,
            HealthColor = new Gradient((0f, from), (1f, to)),
            HealthImpactColor = new Gradient((0f, Palette.Sun), (1f, Palette.Paper)),
            LowHealthAlpha = new() { [0.3f] = 1f },
            LowHealthAnimation = new LowHealthAnimationConfiguration
            {
                HealthCondition = 0.25f,
                BlinkDuration = 0.7f,
                ColorLoop = new Gradient((0f, Color.White), (0.5f, Palette.Coral), (1f, Color.White)),
            },
            DistanceToHide = 22f,
        };
    }
}
