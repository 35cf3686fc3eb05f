using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Skills.Combat.Summons;

/// <summary>Base of the summons' settings; <typeparamref name="T"/> is the model class itself.</summary>
public abstract record SummonModel<T> : ISummonModel
    where T : SummonModel<T>
{
    public required GameObjectAssetId PrefabId { get; init; }
}
