using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A hero's gadgets.</summary>
public sealed class GadgetSetState
{
    public List<GadgetId> EquippedGadgets { get; set; } = [];

    public List<GadgetState> Gadgets { get; set; } = [];
}
