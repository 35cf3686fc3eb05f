using Skyline.Combat.Life;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Services.Device;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Characters.Models;

/// <summary>Builds the scene objects that units wear: model, animator, gear and signs.</summary>
public sealed class AvatarTemplates
{
    private static readonly UnitAttribute[] Busy =
    [
        UnitAttributesUtility.Dead, UnitAttributesUtility.Moving, UnitAttributesUtility.UsingSkill, UnitAttributesUtility.TakingDamage,
        UnitAttributesUtility.InAir, UnitAttributesUtility.OnPillar, UnitAttributesUtility.Crouch, UnitAttributesUtility.WallRunning,
        UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.InBattle, UnitAttributesUtility.Dying,
        UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp, UnitAttributesUtility.Stunned,
    ];

    private readonly ThreadWrap _wrap = new();
    private readonly DangerSign _danger = new();
    private int _enemies;

    public AvatarTemplates(IEnumerable<AnimationSet> sets)
    {
        Timings = new TriggerTable(
            sets,
            AnimatorEventsConfig.CHECK_FOR_HIT,
            AnimatorEventsConfig.CHECK_FOR_HIT_START,
            AnimatorEventsConfig.THROW,
            AnimatorEventsConfig.SHOOT);
        Preset = new UnitAnimatorPreset(Timings)
        {
            CanStartIdleAnimation = new UnitAndCondition { AndConditions = [.. Busy.Select(Without)] },
        };
    }

    public TriggerTable Timings { get; }

    /// <summary>Settings shared by all avatars.</summary>
    public UnitAnimatorPreset Preset { get; }

    public Template<UnitAnimator> Create(CharacterModel model, AnimationSet set, CharacterDefinition character) =>
        new(model.Name, () => Build(model, set, character));

    private static IUnitCondition Without(UnitAttribute attribute) => new UnitAttributesCondition
    {
        AttributesCondition = new AttributesCondition { Attribute = attribute, Operator = AttributeConditionOperator.Excluded },
    };

    private SceneObject Build(CharacterModel model, AnimationSet set, CharacterDefinition character)
    {
        var isEnemy = character is not HeroDefinition;
        var avatar = new SceneObject(model.Name);
        avatar.Add(new ModelPrefetch(model));
        var animator = model.AttachTo(avatar, set);
        var elements = new List<AvatarElementContainer>();
        foreach (var gear in model.GearNames)
        {
            var thing = model.Gear(gear);
            var element = Enum.TryParse<AvatarMeshElement>(gear, out var named) ? named : AvatarMeshElement.None;
            var mesh = new SkinnedRenderer { Lods = thing.Levels, Material = thing.Material, Animator = animator, OutlineWidth = 0.011f };

            // The glider comes out only in the air.
            elements.Add(Hang(avatar, gear, element, mesh, isShown: element != AvatarMeshElement.Glider));
        }

        if (isEnemy)
        {
            animator.HasOwnRhythm = true;

            var search = CommonAnimations.Searches[_enemies++ % CommonAnimations.Searches.Count];
            animator.SetInt(UnitAnimatorUtility.BehaviourScenarioTriggerIndex, search.ParameterValue);
            elements.Add(Hang(avatar, "Coils", AvatarMeshElement.Web, _wrap.Around(model, animator), isShown: false));
        }
        else
        {
            avatar.Add(new UnitDamageRenderer { Renderer = avatar.Require<SkinnedRenderer>() });
        }

        avatar.Add(new AnimatorWeaponEventsListener());

        // The hero usually stands in front of his target, whose outline would be drawn across his back.
        avatar.Add(new Highlight { OccludedOutlineOpacity = 0.2f });
        avatar.Add<PerformanceDependantOutline>();
        avatar.Add(new UnitAnimator
        {
            Preset = Preset,
            ElementContainers = elements,
            DangerIndicator = _danger.Over(avatar, model.Skeleton.Proportions.Height),
            SwitchToSpecialIdleDelay = 9f,
            BoneSettings =
            [
                new AnimatorActionsSettings
                {
                    EnableEvent = ClipEvents.TurnPlayerCamera, EnableActions = [AnimatorActionsSettings.AnimatorAction.ResetGameCamera],
                },
            ],
        });
        character.AddComponents(avatar);
        return avatar;
    }

    private static AvatarElementContainer Hang(
        SceneObject avatar, string name, AvatarMeshElement element, SkinnedRenderer mesh, bool isShown)
    {
        var thing = new SceneObject(name, avatar) { IsActive = isShown };
        return new AvatarElementContainer { Type = element, Element = thing, Mesh = thing.Add(mesh) };
    }
}
