using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>An obtained gadget, whose upgrades are its skills.</summary>
public sealed class GadgetState : SkillOwnerState
{
    public required GadgetId Id { get; set; }
}
