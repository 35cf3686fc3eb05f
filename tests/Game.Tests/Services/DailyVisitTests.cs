using Skyline.Services.Sessions;
using Skyline.TestSupport;

namespace Skyline.Tests.Services;

public sealed class DailyVisitTests : GameTest, ILaunchCounter
{
    public long SessionCount { get; private set; }

    public bool IsFirstRun => SessionCount == 1;

    [Theory]
    [InlineData(5, DayType.Default, 1, 0)]
    [InlineData(-30, DayType.Default, 1, 0)]
    [InlineData(30, DayType.DayInARow, 2, 1)]
    [InlineData(72, DayType.DaiInARowFail, 2, 1)]
    public void A_second_visit_counts_once_by_the_whole_days_since_the_first(int hours, DayType type, int days, int daysInARow)
    {
        var first = Start();
        first.FirstVisitDate = first.LastVisitDate -= TimeSpan.FromHours(hours);

        var second = Start();

        Assert.Equal((type, days, daysInARow), (second.InitDayType(), second.NumberDaysVisited, second.NumberDaysVisitedInARow));
        Assert.Equal(hours / 24, second.NumberDaysSinceTheFirstLaunch);
    }

    private DailyVisit Start()
    {
        SessionCount++;
        var visit = new DailyVisit(Game, this);
        visit.SessionStarted();
        return visit;
    }
}
