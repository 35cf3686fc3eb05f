using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>Tells of a gadget.</summary>
public abstract class GadgetSignal(GadgetId gadgetId)
{
    public GadgetId GadgetId { get; } = gadgetId;
}
