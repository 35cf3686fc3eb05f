using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero took off a gadget.</summary>
public readonly record struct GadgetUnequippedSignal(GadgetId GadgetId);
