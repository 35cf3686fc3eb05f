/*
 * Lets callers read the welcome chest, add its reward and mark it shown.
 */
namespace Skyline.Metagame.Features.Chests;

/// <summary>Gives the welcome chest.</summary>
public interface IWelcomeChestService
{
    WelcomeChest GetWelcomeChest();

    void AddWelcomeChest();

    void SetWelcomeChestShown();
}
