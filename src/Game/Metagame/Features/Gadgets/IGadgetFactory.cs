using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>Makes gadgets: new ones with their default skills, and those of the saved game.</summary>
public interface IGadgetFactory
{
    Gadget Create(GadgetId gadgetId);

    Gadget Create(GadgetState gadgetState);
}
