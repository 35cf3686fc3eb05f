using Skyline.Metagame.Features.Gadgets;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Compares gadgets by id.</summary>
internal sealed class GadgetComparer : IEqualityComparer<Gadget>
{
    public bool Equals(Gadget? x, Gadget? y) => x?.Id == y?.Id;

    public int GetHashCode(Gadget obj) => obj.Id.GetHashCode();
}
