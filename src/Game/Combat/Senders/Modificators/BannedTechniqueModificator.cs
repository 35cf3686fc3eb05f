using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Senders.Modificators;

/// <summary>Gives attacks further reactions, attributes and another effect.</summary>
public sealed class BannedTechniqueModificator : AbstractDamageModificator
{
    public List<UnitReactionData> Reactions { get; init; } = [];

    public List<DamageAttribute> DamageAttributes { get; init; } = [];

    public EffectSelector? Effect { get; init; }

    public override void TryModify(IUnit sender, DamageObject damageObject)
    {
        damageObject.Reactions.Reactions.AddRange(Reactions.Select(static reaction => reaction.Clone()));
        damageObject.Data.Attributes.AddRange(DamageAttributes);
        damageObject.Effects.Effect = Effect ?? damageObject.Effects.Effect;
    }
}
