using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Pathing;
using Skyline.Combat.Damage;
using Skyline.Combat.Equipment;
using Skyline.Combat.Life;
using Skyline.Combat.LongAttacks;
using Skyline.Combat.Loot;
using Skyline.Combat.Weapons;
using Skyline.Content.Cameras;
using Skyline.Content.City.Districts;
using Skyline.Content.City.LootBoxes;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Core;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Webs.Throwing;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Props;
using Skyline.Units.Stats;
using Skyline.Units.Targeting;
using Skyline.World.Districts;
using Skyline.World.Interaction;

namespace Skyline.Content.Characters.Units;

/// <summary>Base templates of player, enemy and neutral units; model, stats and skills come from the preset.</summary>
public static class UnitTemplates
{
    private static readonly Vector3 Waist = new(0f, 0.9f, 0f);
    private static readonly Vector3 AboveHead = new(0f, 2f, 0f);

    /// <summary>Of an ally, from his feet to the top of his head.</summary>
    private const float NpcHeight = 1.78f;

    public static UnitPrefabsSettings Create() => new()
    {
        PlayerPrefab = new Template<AbstractUnit>("Player", BuildPlayer),
        EnemyPrefab = CreateEnemyTemplate(new GroundMarker()),
        NpcPrefab = new Template<AbstractUnit>("Npc", BuildNpc),
    };

    private static Template<AbstractUnit> CreateEnemyTemplate(GroundMarker marker) => new("Enemy", () => BuildEnemy(marker));

    private static SceneObject BuildPlayer()
    {
        var root = Build(UnitType.Player, new PlayerCombatManager(), new PlayerInput());
        root.Tag = UnitUtils.PlayerTag;
        root.Add<PlayerController>();
        root.Add<PlayerBattleStateObserver>();
        root.Add<WebThrowDrawer>();
        HeroSensors.AddToHero(root);
        root.Require<CinematicStateListener>().ObjectsForCinematic[CinematicType.ChaseCarMission] = [StopCarCamera.AddTo(root)];
        new SceneObject("Attack hitbox", root) { Layer = UnitUtils.EnemyTriggerLayer }.Add<LongAttackController>();
        root.Add(new SelectTargetComponent { Config = TargetSearches.Outline() });
        root.Add(new PositionOnSurfaceController { MaxMoveSpeed = 30f });
        root.Add(new DistrictLockerDamageListener(CanalWall.CreateDamage()));
        return root;
    }

    private static SceneObject BuildEnemy(GroundMarker marker)
    {
        var root = Build(UnitType.Enemy, new EnemyCombatManager(), new EnemyInput());
        root.Add<EnemyController>();
        root.Add<EnemySpacing>();
        root.Add<LootDropper>();
        HeroSensors.AddToEnemy(root);
        UnitInteractionController.AddTo(root, AboveHead);

        // Enough to reach a hero on a roof within the leap.
        root.Add(new MagicJumpController { AimObject = marker.AddTo(root, out var disc), AimInnerObject = disc, Speed = 120f });
        return root;
    }

    private static SceneObject BuildNpc()
    {
        var root = Build(UnitType.Neutral, new PlayerCombatManager(), new EnemyInput());
        UnitInteractionController.AddTo(root, AboveHead);
        root.Require<UnitInteractionController>().IndicatorAnchor.Add(new SpeechMarker(NpcHeight));
        return root;
    }

    /// <summary>The unit component comes first: the others query it as soon as they are injected.</summary>
    private static SceneObject Build(UnitType team, CombatManager combat, AbstractUnitInput input)
    {
        var layers = Runtime.Current.Physics.Layers;
        var solid = layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage);
        var root = new SceneObject($"{team}") { Layer = layers[team == UnitType.Enemy ? WorldLayers.Enemy : WorldLayers.Player] };
        root.Add(new Unit { Team = team });
        // Heroes run over benches and planters instead of against them.
        root.Add(new CharacterController { Center = Waist, Radius = 0.35f, Height = 1.8f, StepHeight = 0.62f });
        root.Add(CreateBody());
        root.Add<AvoidanceAgent>();
        root.Add(combat);
        root.Add<DamageViewUtility>();
        root.Add<UnitStatsStorage>();
        root.Add<HealthSystem>();
        root.Add<WeaponsManager>();
        root.Add<UnitEquipment>();
        root.Add<CinematicStateListener>();
        root.Add<ThirdPersonMovement>();
        root.Add(input);
        root.Add(new ObstaclesDetector
        {
            Settings = new ObstaclesDetectorSettings
            {
                WallsLayer = solid,
                WallMinimalHeight = 1f,
                WallRayLength = 3f,
                DetectEgdeDistance = 0.6f,
                HandsOnWallAttachOffset = 0.04f,
                FootsOnWallAttachOffset = 0.08f,
            },
        });
        new SceneObject("Charge hitbox", root) { Layer = UnitUtils.EnemyTriggerLayer }.Add<LongAttackController>();
        AddShadow(root, solid | layers.MaskOf(WorldLayers.EnvironmentDecor, WorldLayers.Default));
        return root;
    }

    private static UnitBody CreateBody() => new()
    {
        BaseCollider = Capsule(Waist, 0.35f, 1.8f),
        ClimbCollider = Capsule(Waist, 0.25f, 1.6f),
        WallRunningCollider = Capsule(Waist, 0.3f, 1.4f),
        GlideCollider = Capsule(Waist, 0.35f, 1.8f),
        EnableOverlapRecovery = true,
    };

    private static CharacterControllerConfig Capsule(Vector3 center, float radius, float height) =>
        new() { Center = center, Radius = radius, Height = height };

    private static void AddShadow(SceneObject root, LayerMask ground)
    {
        var shadow = new SceneObject("Shadow", root);
        shadow.Add(new GroundShadow { Radius = 0.6f });
        shadow.Add(new SimpleBlobShadow { FollowBone = root, GroundLayerMask = ground, Offset = 0.02f });
    }
}
