using Skyline.Combat.Damage;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Senders.Modificators;

/// <summary>Adds one of the attacker's stats to the damage and raises its interrupt priority.</summary>
public sealed class IncreaseDamageModificator : AbstractDamageModificator
{
    private const int Priority = 3;

    /// <summary>The name of the stat.</summary>
    public required string IncreaseState { get; init; }

    public List<DamageAttribute> DamageAttributes { get; init; } = [];

    public EffectSelector? Effect { get; init; }

    public override void TryModify(IUnit sender, DamageObject damageObject)
    {
        damageObject.Data.Damage += sender.Stats.GetStat(IncreaseState);
        damageObject.TemporaryData.Priority = Priority;
        damageObject.Data.Attributes.AddRange(DamageAttributes);
        damageObject.Effects.Effect = Effect ?? damageObject.Effects.Effect;
    }
}
