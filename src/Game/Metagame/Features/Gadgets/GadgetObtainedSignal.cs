using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>The player was granted a gadget.</summary>
public sealed class GadgetObtainedSignal(GadgetId gadgetId) : GadgetSignal(gadgetId);
