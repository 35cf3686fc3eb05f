/*
 * Serves effects, bone lookups and death from plain scene objects instead of a skeleton. Construct
 * has to run before an effect is played or the unit dies, because it creates the EffectPlacement
 * through which CreateAndPlayEffect works. Death then uses that same path for its effect, switches
 * off the listed objects and reports the unit as invisible. The owning unit is looked up among the
 * parents on first use.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Presentation.Animation;

/// <summary>The animator of a unit without a skeleton, such as a generator: it has bones to aim at, effects and a death.</summary>
public sealed partial class StaticUnitAnimator : Component, IUnitAnimator
{
    private readonly ReactiveProperty<bool> _invisible = new();
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private EffectPlacement _placement = null!;

    public required Renderer Renderer { get; init; }

    /// <summary>Optional; receives the death trigger.</summary>
    public Animator? Animator { get; init; }

    /// <summary>The objects that stand in for humanoid bones.</summary>
    public Dictionary<HumanBone, SceneObject> BonesMap { get; init; } = [];

    public EffectPreset? DeathEffect { get; init; }

    public List<SceneObject> DisableOnDeath { get; init; } = [];

    /// <summary>Scales the unit's blob shadow.</summary>
    public float ShadowScale { get; init; } = 1f;

    public AnimatorCulling AnimatorCullingMode
    {
        get => Animator?.Culling ?? default;
        set => Animator?.Culling = value;
    }

    public bool IsExist => IsAlive;

    public SceneObject? SkinTransform => IsAlive ? Object : null;

    /// <summary>
    /// Built on first use and then reused, so repeated reads allocate nothing.
    /// </summary>
    public IReadOnlyList<Renderer> ActiveRenderers => field ??= [Renderer];

    public IReadOnlyReactiveProperty<bool> Invisible => _invisible;

    /// <summary>
    /// A failed lookup leaves the field null, so the next read searches again; callers use ?. for a
    /// unit that isn't there.
    /// </summary>
    private IUnit? Unit => field ??= Object.GetInParents<IUnit>();

    [Inject]
    public void Construct(EffectsPoolsManger effectsPoolsManger)
    {
        _effectsPoolsManger = effectsPoolsManger;
        _placement = new EffectPlacement(this, Object);
    }

    /// <summary>Undoes any rotation, such as turning to an attacker.</summary>
    public void HandleAction(string actionName) => Object.Rotation = Quaternion.Identity;

    public SceneObject? GetBone(HumanBone bone)
    {
        if (BonesMap.TryGetValue(bone, out var node))
        {
            return node;
        }

        // A bone missing from the map is logged, yet the caller still gets the object itself as a
        // place to aim at.
        DevLogs.LogError($"Unhandled bone ({bone})");
        return Object;
    }

    public SceneObject? GetBone(string customBone) =>
        customBone == EffectPlacement.RootBone ? Object : Object.FindDescendant(customBone);

    public EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset) => _placement.Play(preset, _effectsPoolsManger);

    /// <summary>
    /// Ignores both arguments: the same steps run whatever enable and index are.
    /// </summary>
    public void Death(bool enable, int index)
    {
        Animator?.SetTrigger(UnitAnimatorUtility.DeathTrigger);
        CreateAndPlayEffect(DeathEffect);
        DisableOnDeath.ForEach(static part => part.IsActive = false);
        Unit?.Shadow.ChangeVisibility(false);
        // Set last, so subscribers see the parts and the shadow already switched off.
        _invisible.Value = true;
    }

    /// <summary>
    /// Multiplies the scale the shadow already has: 2 with a ShadowScale of 1.5 becomes 3.
    /// </summary>
    protected override void OnCreated() => Unit?.Shadow.Object.LocalScale *= ShadowScale;
}
