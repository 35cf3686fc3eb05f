using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Gives access to the heroes of a saved game.</summary>
public interface ICharacterSetFactory
{
    CharacterSet Create(CharacterSetState characterSetState);
}
