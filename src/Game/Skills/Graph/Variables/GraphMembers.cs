/*
 * Resolves names from a graph against a fixed allow-list and returns reflection handles, or null
 * when nothing listed matches. FindValue and FindMethod both draw on Find, which selects the
 * entries that fit the source object; FindValue prefers a field to a property, and FindMethod
 * checks the argument count. FindComponent needs no object and looks a type up by name.
 */
using System.Reflection;
using Skyline.Combat.Damage;
using Skyline.Combat.LongAttacks;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.States;

namespace Skyline.Skills.Graph.Variables;

/// <summary>The members and components that a graph may reach by name. Anything else counts as missing.</summary>
internal static class GraphMembers
{
    /// <summary>
    /// A public member stays out of reach until its name stands here. Entries also apply to
    /// subclasses and implementers of the type, so one object can match several of them.
    /// </summary>
    private static readonly (Type Type, string[] Names)[] Listed =
    [
        (typeof(DamageObject), ["AttackTrigger", "Data", "Effects", "Collider"]),
        (typeof(DamageData), ["Attributes", "Damage"]),
        (typeof(DamageEffects), ["ShakeCamera", "SlowMotion", "Sound"]),
        (typeof(DamageCollider), ["Size", "Collider", "ForwardOffset", "HeightOffset"]),
        (typeof(ComboModel), ["Attacks", "OptimalUsageDistance", "SingleAnimation"]),
        (typeof(DashConfig), ["PrepareAnimation", "JumpAnimation", "DamageAnimation", "Damage"]),
        (typeof(SceneObject), ["Position", "LocalPosition", "Rotation", "LocalScale", "Forward", "IsActive", "SetParent", "LookAt"]),
        (typeof(Component), ["Object", "IsEnabled"]),
        (typeof(IUnit), ["Animator", "Body", "CombatManager", "Movement", "State", "Weapons"]),
        (typeof(ICombatManager), ["ReactionManager"]),
        (typeof(IUnitReactionManager), ["InterruptAll"]),
        (typeof(IUnitBody), ["Transform", "Position", "Forward", "Velocity", "ColliderCenter", "IsGrounded"]),
        (typeof(IUnitState), ["HealthNormalized", "HealthStage", "DisableMovementInput", "SetThreat", "ResetThreat"]),
        (typeof(IUnitMovement), ["RunSpeed", "SpeedScale", "DisableRootMotion"]),
        (typeof(IUnitAnimator), ["AnimatorEvent", "AnimatorSpeed", "InterruptToIdle", "SetElementState", "Zoom"]),
        (typeof(IWeaponsManager), ["CurrentWeapon", "SetWeaponsVisibility"]),
    ];

    /// <summary>
    /// Only these types can be found by FindComponent, whatever else derives from Component.
    /// </summary>
    private static readonly Type[] Components = [typeof(LongAttackController)];

    /// <summary>The listed field or property of this name.</summary>
    public static MemberInfo? FindValue(object source, string name) =>
        Find(source, name).OrderBy(member => member is PropertyInfo).FirstOrDefault(member => member is FieldInfo or PropertyInfo);

    /// <summary>The listed method of this name that can be called with so many arguments.</summary>
    public static MethodInfo? FindMethod(object source, string name, int arguments) =>
        Find(source, name).OfType<MethodInfo>().FirstOrDefault(method =>
            method.GetParameters() is var all && arguments <= all.Length && all.Skip(arguments).All(parameter => parameter.IsOptional));

    /// <summary>
    /// Accepts the short or the namespace-qualified name, matching case; null or an unknown name
    /// gives null.
    /// </summary>
    public static Type? FindComponent(string? name) => Array.Find(Components, type => type.Name == name || type.FullName == name);

    /// <summary>
    /// Reflects on the listed type, not on the object's runtime type, so a member that a subclass
    /// adds is not found. One name can yield several overloads; FindMethod takes the first whose
    /// parameters beyond the given count are optional: with two parameters, the second optional, it
    /// accepts one or two arguments, but not zero.
    /// </summary>
    private static IEnumerable<MemberInfo> Find(object source, string name) => Listed
        .Where(listed => listed.Type.IsInstanceOfType(source) && listed.Names.Contains(name))
        .SelectMany(listed => listed.Type.GetMember(name, BindingFlags.Instance | BindingFlags.Public));
}
