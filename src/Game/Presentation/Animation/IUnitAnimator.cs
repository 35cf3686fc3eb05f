using System.Numerics;
using Skyline.Combat.Life;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;

namespace Skyline.Presentation.Animation;

/// <summary>A unit's character model: clips, bones, skins and effects.</summary>
public interface IUnitAnimator
{
    /// <summary>Raised with the name of each animation event.</summary>
    event Action<string>? AnimationEvent;

    AnimatorCulling AnimatorCullingMode { get; set; }

    /// <summary>Hand and foot IK; null for a model without limbs.</summary>
    IUnitIK? IK { get; }

    /// <summary>Null for a model without thrusters.</summary>
    IThrustersSystem? Thrusters { get; }

    /// <summary>Null for a model without wings.</summary>
    IWingsSuit? Wings { get; }

    bool IsExist { get; }

    /// <summary>0 stands, 1 runs, up to 2 in the accelerated run.</summary>
    float MovementSpeed { get; set; }

    float MovementSpeedCorrector { get; set; }

    bool IsClimbing { get; set; }

    /// <summary>To the side and forward.</summary>
    Vector2 MovementDirection { get; set; }

    float ForwardTilt { get; set; }

    float TurnSpeed { get; set; }

    /// <summary>Null once the model is destroyed.</summary>
    SceneObject? SkinTransform { get; }

    bool ApplyRootMotion { get; set; }

    SkinnedRenderer? SelectedSkin { get; }

    IReadOnlyList<SkinnedRenderer> SelectedSkinMeshes { get; }

    SkinnedRenderer[] SelectedSkins { get; }

    Vector3 FootPosition { get; }

    /// <summary>Root motion of the last frame.</summary>
    Vector3 DeltaPosition { get; }

    Quaternion RootRotation { get; }

    IReadOnlyList<Renderer> ActiveRenderers { get; }

    float ClimbSpeed { get; set; }

    IReadOnlyReactiveProperty<bool> Invisible { get; }

    float AnimatorSpeed { get; set; }

    void SetCameraToGameState();

    /// <summary>Ends a special idle, as the unit does something; the name of what it does makes no difference.</summary>
    void HandleAction(string actionName);

    void SetAnimatorBool(string parameter, bool value);

    void SetAnimatorBool(int parameter, bool value);

    void SetAnimatorFloat(int parameter, float value);

    void SetAnimatorInt(int parameter, int value);

    SceneObject? GetBone(HumanBone bone);

    SceneObject? GetBone(string customBone);

    void SetThreat(float amount);

    void CamShake(float intensity);

    void ShowHitEffect(string effectName);

    void ShowHitEffect(string effectTag, HumanBone bone);

    void Zoom(ZoomSettings settings);

    void EulerShake(EulerShakeSettings settings);

    void SlowMotion(float duration);

    void SlowMotion(SlowMotionSettings settings);

    void ShowRestoreHealthEffect(RestoreHealthMethod method);

    void SetStyles(UnitAnimationsStyle style, bool startTrigger);

    void SetWeaponType(WeaponEquipType hands, bool startTrigger);

    /// <summary>Seconds that a variant lasts, without playing it.</summary>
    float GetDuration(AnimatorTriggerInfo info);

    /// <summary>Seconds from a variant's hit to its end.</summary>
    float GetDurationAfterHit(AnimatorTriggerInfo info);

    /// <summary>Plays a variant and tells how many seconds it lasts.</summary>
    float SetTrigger(string triggerName, int index);

    /// <inheritdoc cref="SetTrigger(string, int)"/>
    float SetTrigger(AnimatorTriggerInfo info);

    /// <summary>Plays a flinch, a random one below 0, and tells how many seconds it lasts.</summary>
    float TakeHit(int index);

    void ShowDustEffectLand();

    void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status);

    void RegisterAnimatorEvent(Action<string> listener);

    void UnregisterAnimatorEvent(Action<string> listener);

    SceneObject? CreateEffect(EffectPreset? preset);

    EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset);

    void ShowEffect(string effectName, Vector3 position);

    void SetElementState(AvatarMeshElement element, bool state);

    AvatarElementContainer? GetElementContainer(AvatarMeshElement element);

    void InterruptToIdle();

    void SelectSkin(int index);

    /// <summary>Plays a death variant, a random one below 0, or revives.</summary>
    void Death(bool enable, int index);

    void ToggleTrigger(string triggerName);

    void ResetTrigger(int trigger);

    void ResetTrigger(string triggerName);

    void ResetAllTriggers();

    void SetOutline(bool isEnabled);

    /// <summary>Raises <see cref="AnimationEvent"/> as if a clip had.</summary>
    void AnimatorEvent(string name);

    void CompleteCameraBlend();
}
