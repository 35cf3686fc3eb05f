using Skyline.Metagame.Features.Gadgets;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Takes all entities of one gadget for the same.</summary>
internal sealed class GadgetComparer : IEqualityComparer<Gadget>
{
    public bool Equals(Gadget? x, Gadget? y) => x?.Id == y?.Id;

    public int GetHashCode(Gadget obj) => obj.Id.GetHashCode();
}
