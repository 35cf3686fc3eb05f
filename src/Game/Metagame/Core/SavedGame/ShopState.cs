namespace Skyline.Metagame.Core.SavedGame;

/// <summary>When the shop offers its advertisement again.</summary>
public sealed class ShopState
{
    public DateTime AdRefreshTime { get; set; }
}
