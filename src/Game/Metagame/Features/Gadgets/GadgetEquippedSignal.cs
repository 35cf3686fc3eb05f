using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>A hero put on a gadget.</summary>
public sealed class GadgetEquippedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);
