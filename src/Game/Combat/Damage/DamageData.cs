using Skyline.Units.Attributes;

namespace Skyline.Combat.Damage;

/// <summary>A hit's amount and attributes.</summary>
public sealed class DamageData
{
    public DamageData() => Attributes = [];

    public DamageData(DamageData source)
    {
        Attributes = [.. source.Attributes];
        Damage = source.Damage;
    }

    public List<DamageAttribute> Attributes { get; init; }

    public float Damage { get; set; }

    public override string ToString() => string.Concat(Attributes.Select(static attribute => $"{attribute} "));
}
