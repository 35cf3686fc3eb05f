using Skyline.Metagame.Core.Configuration;

namespace Skyline.Configuration;

/// <summary>Applies remote values to the game configuration.</summary>
public interface IGameConfigModifier
{
    (GameConfig Config, bool IsRemote) Modify(GameConfig source);
}
