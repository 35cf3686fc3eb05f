namespace Skyline.Metagame.Features.Campaign;

/// <summary>Gives access to the saved count of encounters.</summary>
public interface IEncounterProgressProvider
{
    EncounterProgress Get();
}
