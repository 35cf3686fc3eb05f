using Skyline.Metagame.Core.Configuration;

namespace Skyline.App.Configuration;

/// <summary>Changes the game configuration by what the remote values say.</summary>
public interface IGameConfigModifier
{
    (GameConfig Config, bool IsRemote) Modify(GameConfig source);
}
