/*
 * Holds the enemy and the strand that a web attack works on, and clears up both when the attack
 * ends. The enemy comes from the search in IsAvailable, or from another skill through SetTarget or
 * Use. AttackEnded lets go of the strand and fades the cocoon, and OnInterrupt also hides the
 * cocoon at once. The cocoon is reached through SelectedEnemy, so these steps do nothing once the
 * enemy is gone.
 */
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Base of the web attacks: the selected enemy, the strand that leads to it, and the fade of its cocoon.</summary>
public abstract class AbstractWebSkill<TModel>(IUnit unit, TModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<TModel>(unit, data, configProviderService), IWebSkill
    where TModel : ActiveSkillModel
{
    protected const float CocoonFadeDuration = 0.1f;

    private const string OpacityName = "_Opacity";

    private readonly CoroutineContainer _webHideCoroutine = new();

    /// <summary>Null once the enemy is destroyed.</summary>
    public IUnit? SelectedEnemy
    {
        get => field is { IsExist: true } ? field : null;
        protected set;
    }

    protected IWebRenderer? Web { get; set; }

    /// <summary>
    /// Has a side effect: when no existing enemy is selected, a successful search stores its first
    /// result in SelectedEnemy. An enemy that is already selected is only checked, not replaced.
    /// </summary>
    public override bool IsAvailable(string family, ButtonState buttonState) =>
        IsReady(family, buttonState) && UnitSearcher.CanSearch && (SelectedEnemy is { } enemy ? IsTargetCorrect(enemy) : TrySelectEnemy());

    /// <summary>
    /// The enemy and the strand are stored before the skill starts, so the started skill finds them
    /// in place of a search result.
    /// </summary>
    public void Use(IUnit targetUnit, IWebRenderer? webRope)
    {
        SelectedEnemy = targetUnit;
        Web = webRope;
        TryInitTarget(targetUnit);
        Use(ButtonState.None);
    }

    public void SetTarget(IUnit? targetUnit) => SelectedEnemy = targetUnit;

    protected bool TrySelectEnemy()
    {
        if (!TrySearchTargets() || FoundTargets is not [var enemy, ..])
        {
            return false;
        }

        SelectedEnemy = enemy;
        return true;
    }

    protected virtual void AttackEnded()
    {
        RemoveWebRope();
        UnregisterAnimatorEvents();
        RemoveWebMeshDuringTime(CocoonFadeDuration);
    }

    protected override void OnInterrupt()
    {
        AttackEnded();
        RemoveWebMeshInstantly();
    }

    /// <summary>Lets go of the strand at the hand.</summary>
    protected void RemoveWebRope() => RemoveWebRope(detachSpawn: true, detachTarget: false);

    /// <summary>
    /// Clearing Web makes a second call harmless, as when an interrupt follows a normal end.
    /// </summary>
    protected void RemoveWebRope(bool detachSpawn, bool detachTarget)
    {
        Web?.Despawn(detachSpawn, detachTarget);
        Web = null;
    }

    protected void TurnToEnemy()
    {
        if (SelectedEnemy is { } enemy)
        {
            Unit.Movement.LookAtTarget(enemy.Body.Position, ignoreState: true);
        }
    }

    protected void RemoveWebMeshInstantly()
    {
        HideWebMesh();
        SetWebMeshOpacity(0f);
    }

    /// <summary>
    /// A call during a running fade is ignored, so the fade does not start over. With 0.1 seconds,
    /// the opacity is 0.5 after 0.05 seconds, and the mesh is switched off at the end.
    /// </summary>
    protected void RemoveWebMeshDuringTime(float fadeDuration)
    {
        if (!_webHideCoroutine.IsPlaying)
        {
            _webHideCoroutine.Start(CoroutineExtention.StartLerp(fadeDuration, t => SetWebMeshOpacity(1f - t), HideWebMesh));
        }
    }

    private void HideWebMesh() => SelectedEnemy?.Animator.SetElementState(AvatarMeshElement.Web, false);

    private void SetWebMeshOpacity(float opacity) =>
        SelectedEnemy?.Animator.GetElementContainer(AvatarMeshElement.Web)?.Mesh.Values.Set(OpacityName, opacity);
}
