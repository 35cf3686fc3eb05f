/*
 * Gives code one place for the animator's parameter names and their hashes, so that a name is
 * spelled once and hashed once, when the class is first used. The strings have to equal the names
 * used by the animation data, and changing one side alone breaks the link. The methods at the end
 * map limbs to bones, swap an animator's clips, and copy its parameters out and back as id and
 * value pairs.
 */
using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>The parameters and triggers that the game and its clips agree on.</summary>
public static class UnitAnimatorUtility
{
    public const string INTERRUPT_TRIGGER = "interrupt";
    /// <summary>
    /// Names come in pairs here: the trigger starts a reaction, and the index parameter beside it,
    /// HitId in this case, picks the variant.
    /// </summary>
    public const string HitTrigger = "Hit";
    public const string HitTriggerIndex = "HitId";
    public const string DefendTrigger = "Defend";
    /// <summary>
    /// Easily confused: this constant's value is "DefendTrigger", while the constant called
    /// DefendTrigger holds "Defend".
    /// </summary>
    public const string DefendTransitionTrigger = "DefendTrigger";
    public const string DefendTriggerIndex = "DefendId";
    public const string EvasionTrigger = "Evasion";
    public const string EvasionTriggerIndex = "EvasionId";
    public const string DeathTrigger = "Death";
    /// <summary>
    /// The same trap as with DefendTransitionTrigger: the value is "DeathTrigger", but the constant
    /// DeathTrigger holds "Death".
    /// </summary>
    public const string DeathTrigger2 = "DeathTrigger";
    public const string DeathTriggerIndex = "DeathType";
    public const string SetWeaponTrigger = "SetWeapon";
    public const string SetWeaponTriggerIndex = "WeaponType";
    public const string StandUpTrigger = "StandUp";
    public const string StandUpTriggerIndex = "StandUpId";
    /// <summary>
    /// SpecialIdles fires this to change the idle, and writes IdleStyleId directly when it breaks a
    /// special idle off.
    /// </summary>
    public const string IdleStyleTrigger = "IdleStyle";
    public const string IdleStyleTriggerIndex = "IdleStyleId";
    public const string MoveStyleTrigger = "MoveStyle";
    public const string RotateDirectionIsRight = "RotateDirection";
    public const string RotationEnabled = "Rotate";
    public const string RotationStartTrigger = "StartRotate";
    public const string Falling = "Falling";
    public const string IsRelaxed = "IsRelaxed";
    public const string BehaviourScenarioTrigger = "BehaviourScenario";
    public const string BehaviourScenarioTriggerIndex = "BehaviourScenarioId";
    public const string MoveSideName = "MoveSide";
    public const string MoveForward = "MoveForward";
    public const string ForwardTilt = "ForwardTilt";
    public const string LookYKey = "LookY";

    /// <summary>No hit reaction holds the unit: ends clips that would keep it in the air or on the ground.</summary>
    public const string IsFree = "IsFree";

    /// <summary>
    /// Hashes the index name "DeathType"; DeathParameterHash is the one for the trigger "Death".
    /// </summary>
    public static int DeathIndexParameterHash { get; } = Animator.HashName(DeathTriggerIndex);

    public static int HitIndexParameterHash { get; } = Animator.HashName(HitTriggerIndex);

    public static int SetWeaponIndexParameterHash { get; } = Animator.HashName(SetWeaponTriggerIndex);

    /// <summary>
    /// Made from the trigger's own name, as there is no separate index name for the move style.
    /// </summary>
    public static int MoveStyleTriggerParameterHash { get; } = Animator.HashName(MoveStyleTrigger);

    public static int IdleStyleIndexParameterHash { get; } = Animator.HashName(IdleStyleTriggerIndex);

    public static int IsRelaxedParameterHash { get; } = Animator.HashName(IsRelaxed);

    public static int RotateDirectionIsRightParameterHash { get; } = Animator.HashName(RotateDirectionIsRight);

    public static int RotationEnabledParameterHash { get; } = Animator.HashName(RotationEnabled);

    public static int FallingParameterHash { get; } = Animator.HashName(Falling);

    /// <summary>
    /// Has no constant, so the literal here is the only spelling in this class.
    /// </summary>
    public static int IsRunParameterHash { get; } = Animator.HashName("IsRun");

    /// <summary>
    /// Starts with a small letter, as does isOnPillar, unlike IsRun; keep the case when editing.
    /// </summary>
    public static int IsGroundedParameterHash { get; } = Animator.HashName("isGrounded");

    public static int IsOnPillarParameterHash { get; } = Animator.HashName("isOnPillar");

    public static int DeathParameterHash { get; } = Animator.HashName(DeathTrigger);

    public static int MovementSpeedCorrectorParameterHash { get; } = Animator.HashName("MoveSpeedCorrector");

    public static int IsClimbingParameterHash { get; } = Animator.HashName("IsClimbing");

    public static int ClimbSpeedParameterHash { get; } = Animator.HashName("ClimbSpeed");

    /// <summary>How steeply a weapon aims: metres up for each metre ahead.</summary>
    public static int LookYKeyParameterHash { get; } = Animator.HashName(LookYKey);

    public static int MoveSideNameParameterHash { get; } = Animator.HashName(MoveSideName);

    public static int MoveForwardNameParameterHash { get; } = Animator.HashName(MoveForward);

    public static int ForwardTiltNameParameterHash { get; } = Animator.HashName(ForwardTilt);

    /// <summary>The bone at the end of a limb.</summary>
    public static HumanBone GetBone(Limb goal) => goal switch
    {
        Limb.LeftFoot => HumanBone.LeftFoot,
        Limb.RightFoot => HumanBone.RightFoot,
        Limb.LeftHand => HumanBone.LeftHand,
        Limb.RightHand => HumanBone.RightHand,
        _ => HumanBone.Chest,
    };

    /// <summary>Swaps the clips and keeps the parameters; pending triggers are dropped.</summary>
    public static void SwitchAnimatorController(Animator animator, AnimationSet controller) => animator.Set = controller;

    /// <summary>
    /// Copies the values into a new list, so later writes to the animator don't change what was
    /// saved.
    /// </summary>
    public static List<AnimParam> SaveAnimationStates(Animator animator) =>
        [.. animator.Parameters.Select(static parameter => new AnimParam(parameter.Key, parameter.Value))];

    /// <summary>What was first written after the saving goes back to 0.</summary>
    public static void RestoreAnimationState(IReadOnlyList<AnimParam> states, Animator animator)
    {
        // Zeros come first and saved values after them, so the saved ones win. With 1 = 0.5 saved
        // and 1 = 2, 7 = 3 present, it writes 1 = 0, 7 = 0 and then 1 = 0.5. The present
        // parameters are copied to a list before the first write, so the loop doesn't walk the
        // collection that it changes.
        foreach (var state in SaveAnimationStates(animator).Select(static present => present with { Data = 0f }).Concat(states))
        {
            // Every value goes back as a float, the form in which AnimParam keeps it.
            animator.SetFloat(state.Id, state.Data);
        }
    }

    /// <summary>The value that a parameter had.</summary>
    public readonly record struct AnimParam(int Id, float Data);
}
