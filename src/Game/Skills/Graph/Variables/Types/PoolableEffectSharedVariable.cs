using Skyline.Utilities.Pools;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a pooled effect.</summary>
public sealed class PoolableEffectSharedVariable(AbstractPoolableElement? value = null)
    : GenericSharedVariable<AbstractPoolableElement?>(value)
{
    public static implicit operator PoolableEffectSharedVariable(AbstractPoolableElement value) => new(value);
}
