namespace Skyline.Metagame.Features.Campaign;

/// <summary>Gives access to the saved progress in the side missions.</summary>
public interface ISideMissionProgressProvider
{
    SideMissionProgress Get();
}
