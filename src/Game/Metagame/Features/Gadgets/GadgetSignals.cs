using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>Base class of gadget signals.</summary>
public abstract class GadgetSignal(GadgetId gadgetId)
{
    public GadgetId GadgetId { get; } = gadgetId;
}

/// <summary>The player was granted a gadget.</summary>
public sealed class GadgetObtainedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);

/// <summary>A hero put on a gadget.</summary>
public sealed class GadgetEquippedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);

/// <summary>A hero took off a gadget.</summary>
public sealed class GadgetUnequippedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);
