using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;

namespace Skyline.Engine.Tests.Navigation;

public sealed class AgentTests : NavigationScene
{
    public AgentTests() => AddGround();

    [Fact]
    public void Agents_that_cross_a_circle_all_arrive_without_walking_through_each_other()
    {
        var starts = Enumerable.Range(0, 8).Select(i => Vector3.Transform(At(0f, 8f), Maths.Euler(0f, i * 45f, 0f))).ToList();
        var agents = starts.ConvertAll(start => Put(new NavMeshAgent { Speed = 2f }, start));
        agents.ForEach(agent => agent.SetDestination(-agent.NextPosition));

        for (var frame = 0; frame < 14 * 60; frame++)
        {
            Frames(1);
            var gaps = from a in agents from b in agents where a != b select Vector3.Distance(a.Object.Position, b.Object.Position);
            Assert.InRange(gaps.Min(), 0.6f, float.MaxValue);
        }

        Assert.All(agents, (agent, i) => Assert.InRange(Vector3.Distance(agent.Object.Position, -starts[i]), 0f, 0.05f));
    }

    [Fact]
    public void Two_who_pass_each_other_side_by_side_dont_walk_off_together()
    {
        var (one, other) = (Put(new NavMeshAgent { Speed = 1.4f }, At(-0.4f, 0f)), Put(new NavMeshAgent { Speed = 1.3f }, At(0.4f, -0.1f)));
        one.SetDestination(At(1.5f, 1f));
        other.SetDestination(At(-8f, 2f));
        Frames(4 * 60);
        Assert.Equal(0f, one.RemainingDistance, 0.05f);
        Assert.InRange(other.RemainingDistance, 0f, 5f);
    }

    [Fact]
    public void An_agent_goes_around_a_new_obstacle_pauses_and_halts_at_its_stopping_distance()
    {
        var agent = Put(new NavMeshAgent { Speed = 4f, StoppingDistance = 2f }, At(0f, -10f));
        agent.SetDestination(At(0f, 10f));
        Frames(60);
        Assert.Equal(16f, agent.RemainingDistance, 0.01f);

        agent.IsStopped = true;
        Frames(60);
        Assert.Equal(16f, agent.RemainingDistance, 0.01f);

        agent.IsStopped = false;
        Put(new NavMeshObstacle { Size = new Vector3(8f, 2f, 1f) }, Vector3.Zero);
        Frames(6 * 60);
        Assert.Equal(2f, Vector3.Distance(agent.Object.Position, At(0f, 10f)), 0.01f);
        Assert.Equal(Vector3.Zero, agent.Velocity);
    }
}
