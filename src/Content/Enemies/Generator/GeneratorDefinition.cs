using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Presentation.Links;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Generator;

/// <summary>A machine that shields the enemies around it until it is broken. It has no skeleton, so it is no part of the cast.</summary>
public static class GeneratorDefinition
{
    public static readonly UnitId Id = new("City_Fixed_Generator");

    public const int Health = 60;

    private const float ShieldHealth = 30f;

    public static UnitPreset CreateUnit() => new()
    {
        SecretUniqueKey = Id.ToString(),
        Id = Id,
        Skin = new Skin(Id.ToString(), GeneratorModel.CreateTemplate()),
        ColliderRadius = 0.65f,
        Movement = new MovementStats { WalkSpeed = 0f, RunSpeed = 0f },
        Skills = new SkillsList
        {
            PassiveSkills =
            [
                new AddAttributesModel
                {
                    Attributes =
                    [
                        UnitAttributesUtility.StaticUnit, UnitAttributesUtility.IgnoreKnockDown, UnitAttributesUtility.IgnoreShield,
                    ],
                },
                CreateAura(),
            ],
        },
        BehaviourConfig = EnemyBehaviours.Ranged(EnemyTactics.Stationary(), cooldown: 0f),
    };

    private static ApplyShieldModel CreateAura() => new()
    {
        Radius = 10f,
        AddShieldDelay = 0.5f,
        SphereMesh = GroundMarker.Ring(width: 0.015f, height: 0.005f, alpha: 0.8f),
        SphereRangeMaterial = GroundMarker.CreateMaterial(GeneratorModel.Charge),
        ShieldTemplate = new ShieldModel
        {
            Material = ShieldEffects.Shine("Generator shield", GeneratorModel.Charge),
            ShieldHealth = ShieldHealth,
            TimerDuration = 5f,
            EffectVisibilityCurve = Curve.Linear((0f, 0.3f), (1f, 0.55f)),
            EffectVisibilityDenominator = ShieldHealth,
        },
        VisualLinkConfig = new VisualLinkConfig
        {
            WidthCurve = Curve.Linear((0f, 0.1f), (1f, 0.05f)),
            Material = new Material("Cable", ShaderKind.Glow).With("Tint", GeneratorModel.Charge).With("Glow", 0.4f),
            LineCount = 12,
            Amplitude = -0.5f,
            StartEffectDuration = 0.35f,
        },
    };
}
