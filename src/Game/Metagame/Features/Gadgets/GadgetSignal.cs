using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>Base class of gadget signals.</summary>
public abstract class GadgetSignal(GadgetId gadgetId)
{
    public GadgetId GadgetId { get; } = gadgetId;
}
