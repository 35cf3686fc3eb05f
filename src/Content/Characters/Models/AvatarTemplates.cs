using Skyline.Combat.Life;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Services.Device;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Characters.Models;

/// <summary>Avatar templates by model name, each created once.</summary>
public sealed class AvatarTemplates
{
    private static readonly UnitAttribute[] Busy =
    [
        UnitAttributesUtility.Dead, UnitAttributesUtility.Moving, UnitAttributesUtility.UsingSkill, UnitAttributesUtility.TakingDamage,
        UnitAttributesUtility.InAir, UnitAttributesUtility.OnPillar, UnitAttributesUtility.Crouch, UnitAttributesUtility.WallRunning,
        UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.InBattle, UnitAttributesUtility.Dying,
        UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp, UnitAttributesUtility.Stunned,
    ];

    private static readonly (string Gear, AvatarMeshElement Element)[] Gear =
        [("Shield", AvatarMeshElement.Shield), ("Glider", AvatarMeshElement.Glider)];

    private readonly ThreadWrap _wrap = new();
    private readonly DangerSign _danger = new();
    private readonly CharacterLooks _looks;
    private readonly CommonAnimations _common;
    private readonly HeroAnimations _heroes;
    private readonly Dictionary<string, Template<UnitAnimator>> _templates = [];

    public AvatarTemplates(CharacterLooks looks, ClipLibrary clips)
    {
        _looks = looks;
        _common = new CommonAnimations(clips);
        _heroes = new HeroAnimations(clips, _common);
        Preset = new UnitAnimatorPreset(new TriggerTable(
            [_common.Set, .. _heroes.All],
            AnimatorEventsConfig.CHECK_FOR_HIT,
            AnimatorEventsConfig.CHECK_FOR_HIT_START,
            AnimatorEventsConfig.THROW,
            AnimatorEventsConfig.SHOOT))
        {
            CanStartIdleAnimation = new UnitAndCondition { AndConditions = [.. Busy.Select(Without)] },
        };
    }

    /// <summary>Settings shared by all avatars.</summary>
    public UnitAnimatorPreset Preset { get; }

    public Template<UnitAnimator> this[string look]
    {
        get
        {
            if (!_templates.TryGetValue(look, out var template))
            {
                var (made, set) = (_looks[look], AnimationsOf(look));
                _templates.Add(look, template = new Template<UnitAnimator>(look, () => Build(made, set)));
            }

            return template;
        }
    }

    private static IUnitCondition Without(UnitAttribute attribute) => new UnitAttributesCondition
    {
        AttributesCondition = new AttributesCondition { Attribute = attribute, Operator = AttributeConditionOperator.Excluded },
    };

    private SceneObject Build(CharacterModel look, AnimationSet set)
    {
        var figure = new SceneObject(look.Name);
        var animator = look.AttachTo(figure, set);
        var elements = new List<AvatarElementContainer>();
        foreach (var (gear, element) in Gear)
        {
            if (look.GearNames.Contains(gear))
            {
                var thing = look.Gear(gear);
                var mesh = new SkinnedRenderer { Lods = thing.Levels, Material = thing.Material, Animator = animator, OutlineWidth = 0.006f };
                // The glider comes out only in the air.
                elements.Add(Hang(figure, gear, element, mesh, isShown: element != AvatarMeshElement.Glider));
            }
        }

        var isOpponent = set == _common.Set;
        if (isOpponent)
        {
            elements.Add(Hang(figure, "Coils", AvatarMeshElement.Web, _wrap.Around(look, animator), isShown: false));
        }
        else
        {
            figure.Add(new UnitDamageRenderer { Renderer = figure.Require<SkinnedRenderer>() });
        }

        figure.Add(new AnimatorWeaponEventsListener());
        figure.Add(new Highlight());
        figure.Add<PerformanceDependantOutline>();
        figure.Add(new UnitAnimator
        {
            Preset = Preset,
            ElementContainers = elements,
            DangerIndicator = isOpponent ? _danger.Over(figure, look.Skeleton.Proportions.Height) : null,
        });
        return figure;
    }

    private static AvatarElementContainer Hang(
        SceneObject figure, string name, AvatarMeshElement element, SkinnedRenderer mesh, bool isShown)
    {
        var thing = new SceneObject(name, figure) { IsActive = isShown };
        return new AvatarElementContainer { Type = element, Element = thing, Mesh = thing.Add(mesh) };
    }

    /// <summary>Skins use their hero's animations; everybody else uses the common set.</summary>
    private AnimationSet AnimationsOf(string look) =>
        _heroes.All.FirstOrDefault(hero => look.StartsWith(hero.Name, StringComparison.OrdinalIgnoreCase)) ?? _common.Set;
}
