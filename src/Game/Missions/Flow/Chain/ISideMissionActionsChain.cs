namespace Skyline.Missions.Flow.Chain;

/// <summary>The screens after a side mission.</summary>
public interface ISideMissionActionsChain
{
    Task ExecuteSuccess();

    Task ExecuteFail();
}
