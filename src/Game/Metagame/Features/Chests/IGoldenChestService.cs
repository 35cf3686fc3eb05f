namespace Skyline.Metagame.Features.Chests;

/// <summary>Sells the golden chest.</summary>
public interface IGoldenChestService
{
    GoldenChest GetGoldenChest();

    bool CanClaimReward();

    void ClaimReward();
}
