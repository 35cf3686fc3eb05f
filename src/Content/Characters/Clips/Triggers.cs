/*
 * Holds the trigger names of the shared animation sets as TriggerId values, so that the code that
 * maps a trigger to clips and the code that fires it use the same text. A value converts by itself
 * to a string, or to an AnimatorTriggerInfo of variant 0; indexing it, as in Attack[2], picks
 * another variant. Two TriggerIds are equal when their names are, so the text counts and not the
 * field.
 */
namespace Skyline.Content.Characters.Clips;

/// <summary>The triggers of the shared animation sets. A hero or an enemy declares its own beside its clips.</summary>
public static class Triggers
{
    public static readonly TriggerId AirAttack = new("AirAttack");
    public static readonly TriggerId ArmedAttack = new("ArmedAttack");
    public static readonly TriggerId Attack = new("Attack");
    public static readonly TriggerId BehaviourScenario = new("BehaviourScenario");
    public static readonly TriggerId Bound = new("Bound");
    public static readonly TriggerId ClimbOver = new("ClimbOver");
    public static readonly TriggerId Dash = new("Dash");
    public static readonly TriggerId DeathTrigger = new("DeathTrigger");
    public static readonly TriggerId Defend = new("Defend");
    /// <summary>
    /// Not the same trigger as Defend: the texts differ, so firing one doesn't reach clips that are
    /// mapped to the other.
    /// </summary>
    public static readonly TriggerId DefendTrigger = new("DefendTrigger");
    public static readonly TriggerId Evasion = new("Evasion");
    public static readonly TriggerId Fall = new("Fall");
    public static readonly TriggerId ForceClimbing = new("ForceClimbing");
    public static readonly TriggerId ForceWallRun = new("ForceWallRun");
    public static readonly TriggerId Hit = new("Hit");
    public static readonly TriggerId Hover = new("Hover");
    public static readonly TriggerId IdleStyle = new("IdleStyle");
    /// <summary>
    /// The text starts with a small letter, unlike the field, and string comparison in C# minds
    /// case by default. Tidying it here would break any match with the old spelling.
    /// </summary>
    public static readonly TriggerId Interrupt = new("interrupt");
    public static readonly TriggerId Jump = new("Jump");
    /// <summary>
    /// The text of the three knock-down triggers has an underscore that the field names leave out,
    /// so it can't be replaced by nameof.
    /// </summary>
    public static readonly TriggerId KnockDownDown = new("KnockDown_Down");
    public static readonly TriggerId KnockDownEnd = new("KnockDown_End");
    public static readonly TriggerId KnockDownUp = new("KnockDown_Up");
    public static readonly TriggerId Land = new("Land");
    public static readonly TriggerId Perch = new("Perch");
    public static readonly TriggerId PickUp = new("PickUp");
    public static readonly TriggerId Power = new("Power");
    public static readonly TriggerId SetWeapon = new("SetWeapon");
    public static readonly TriggerId Shoot = new("Shoot");
    public static readonly TriggerId ShowWings = new("ShowWings");
    public static readonly TriggerId StandUp = new("StandUp");
    public static readonly TriggerId StartRotate = new("StartRotate");
    public static readonly TriggerId StreetAttack = new("StreetAttack");
    public static readonly TriggerId Stun = new("Stun");
    public static readonly TriggerId TakeOff = new("TakeOff");
    public static readonly TriggerId Throw = new("Throw");
    public static readonly TriggerId Tossed = new("Tossed");
    public static readonly TriggerId WallHang = new("WallHang");
    public static readonly TriggerId WebRelease = new("WebRelease");
    public static readonly TriggerId WebShot = new("WebShot");
    public static readonly TriggerId WebSwing = new("WebSwing");
    public static readonly TriggerId WebZip = new("WebZip");
    public static readonly TriggerId WebZipShot = new("WebZipShot");
    public static readonly TriggerId WingsLand = new("WingsLand");
    public static readonly TriggerId ZipJump = new("ZipJump");
}
