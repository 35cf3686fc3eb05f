using Skyline.Combat.Reactions;
using Skyline.Presentation.Animation;

namespace Skyline.Combat.Damage;

/// <summary>One attack sent from an attacker to its victims. Skills hold it as a template and send copies.</summary>
public sealed class DamageObject
{
    public DamageObject()
    {
        AttackTrigger = new AnimatorTriggerInfo();
        Data = new DamageData();
        Effects = new DamageEffects();
        Collider = new DamageCollider();
        Reactions = new ReactionsDataPack();
        TemporaryData = new DamageTemporaryData();
    }

    /// <summary>Deep-copies everything that senders and handlers modify.</summary>
    public DamageObject(DamageObject source)
    {
        AttackTrigger = source.AttackTrigger;
        Data = new DamageData(source.Data);
        Effects = source.Effects with { };
        Collider = source.Collider;
        Reactions = new ReactionsDataPack(source.Reactions);
        TemporaryData = source.TemporaryData with { };
    }

    /// <summary>The attacker's animation.</summary>
    public AnimatorTriggerInfo AttackTrigger { get; init; }

    public DamageData Data { get; init; }

    public DamageEffects Effects { get; init; }

    public DamageCollider Collider { get; set; }

    /// <summary>What the damage does to each victim.</summary>
    public ReactionsDataPack Reactions { get; init; }

    /// <summary>Values known only when the attack is made.</summary>
    public DamageTemporaryData TemporaryData { get; }
}
