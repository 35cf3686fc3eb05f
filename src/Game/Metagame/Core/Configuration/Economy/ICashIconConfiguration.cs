using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads which icon an amount of cash gets.</summary>
public interface ICashIconConfiguration
{
    SpriteAssetId GetCashIcon(float amount);
}
