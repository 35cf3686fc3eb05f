/*
 * Fills the skeleton-dependent side of the animator's interface with neutral answers, so that
 * callers can treat a unit without a skeleton like any other. Properties with a setter remember
 * what was written but move nothing, lookups give null or an empty list, and methods that return a
 * duration give 0. Effects, bones and death are not handled here but by the working members of the
 * same class.
 */
using System.Numerics;
using Skyline.Combat.Life;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;

namespace Skyline.Presentation.Animation;

/// <content>What only a skeleton can do: values are stored, commands ignored, and animations take no time.</content>
public sealed partial class StaticUnitAnimator
{
    public event Action<string>? AnimationEvent
    {
        // Drops the subscriber: nothing here raises the event, so there is no list to keep and
        // unsubscribing needs no match.
        add { }
        remove { }
    }

    /// <summary>
    /// Null tells callers that there are no limbs to steer; they have to check before use, as for
    /// Thrusters and Wings.
    /// </summary>
    public IUnitIK? IK => null;

    public IThrustersSystem? Thrusters => null;

    public IWingsSuit? Wings => null;

    /// <summary>
    /// Reads back the last value written, 0 at first, so code that adjusts it step by step still
    /// works.
    /// </summary>
    public float MovementSpeed { get; set; }

    public float MovementSpeedCorrector { get; set; }

    public bool IsClimbing { get; set; }

    public Vector2 MovementDirection { get; set; }

    public float ForwardTilt { get; set; }

    public float TurnSpeed { get; set; }

    public bool ApplyRootMotion { get; set; }

    public SkinnedRenderer? SelectedSkin => null;

    /// <summary>
    /// Empty rather than null, so a loop over the skins simply does nothing.
    /// </summary>
    public IReadOnlyList<SkinnedRenderer> SelectedSkinMeshes => [];

    public SkinnedRenderer[] SelectedSkins => [];

    public Vector3 FootPosition => default;

    public Vector3 DeltaPosition => default;

    public Quaternion RootRotation => default;

    public float ClimbSpeed { get; set; }

    public float AnimatorSpeed { get; set; }

    public void SetCameraToGameState() { }

    public void SetAnimatorBool(string parameter, bool value) { }

    public void SetAnimatorBool(int parameter, bool value) { }

    public void SetAnimatorFloat(int parameter, float value) { }

    public void SetAnimatorInt(int parameter, int value) { }

    public void SetThreat(float amount) { }

    public void CamShake(float intensity) { }

    public void ShowHitEffect(string effectName) { }

    public void ShowHitEffect(string effectTag, HumanBone bone) { }

    public void Zoom(ZoomSettings settings) { }

    public void EulerShake(EulerShakeSettings settings) { }

    public void SlowMotion(float duration) { }

    public void SlowMotion(SlowMotionSettings settings) { }

    public void ShowRestoreHealthEffect(RestoreHealthMethod method) { }

    public void SetStyles(UnitAnimationsStyle style, bool startTrigger) { }

    public void SetWeaponType(WeaponEquipType hands, bool startTrigger) { }

    /// <summary>
    /// A caller that waits for the returned time goes on without delay, as there is no clip to wait
    /// for.
    /// </summary>
    public float GetDuration(AnimatorTriggerInfo info) => 0f;

    public float GetDurationAfterHit(AnimatorTriggerInfo info) => 0f;

    /// <summary>
    /// Ignores the trigger, even the death trigger; Death sends that one straight to the optional
    /// Animator.
    /// </summary>
    public float SetTrigger(string triggerName, int index) => 0f;

    public float SetTrigger(AnimatorTriggerInfo info) => 0f;

    public float TakeHit(int index) => 0f;

    public void ShowDustEffectLand() { }

    public void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status) { }

    /// <summary>
    /// The listener is not kept, so code that waits for a clip event such as a hit check gets no
    /// call from here.
    /// </summary>
    public void RegisterAnimatorEvent(Action<string> listener) { }

    public void UnregisterAnimatorEvent(Action<string> listener) { }

    /// <summary>
    /// Gives null even for a valid preset; CreateAndPlayEffect is the method that does play one.
    /// </summary>
    public SceneObject? CreateEffect(EffectPreset? preset) => null;

    public void ShowEffect(string effectName, Vector3 position) { }

    public void SetElementState(AvatarMeshElement element, bool state) { }

    public AvatarElementContainer? GetElementContainer(AvatarMeshElement element) => null;

    public void InterruptToIdle() { }

    public void SelectSkin(int index) { }

    public void ToggleTrigger(string triggerName) { }

    public void ResetTrigger(int trigger) { }

    public void ResetTrigger(string triggerName) { }

    public void ResetAllTriggers() { }

    public void SetOutline(bool isEnabled) { }

    /// <summary>
    /// Goes nowhere, since neither AnimationEvent nor RegisterAnimatorEvent keeps a listener.
    /// </summary>
    public void AnimatorEvent(string name) { }

    public void CompleteCameraBlend() { }
}
