using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>A hero took off a gadget.</summary>
public sealed class GadgetUnequippedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);
