using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero put on a gadget.</summary>
public readonly record struct GadgetEquippedSignal(GadgetId GadgetId);
