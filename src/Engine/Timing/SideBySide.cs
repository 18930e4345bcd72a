using System.Runtime.ExceptionServices;

namespace Pao.Engine;

/// <summary>
/// The parts of one work, done on all processors but one: sound and window need some time, too. Patient work gets patient helpers.
/// </summary>
/// <remarks>
/// The caller does each part that nobody takes from it, and waits only for those that somebody has begun. So a work that all threads of
/// the pool wait for still comes to its end; <see cref="Parallel"/> would wait for one of them.
/// </remarks>
static class SideBySide
{
    public static void For(int count, Action<int> part)
    {
        if (count == 0) return;
        using var work = new Work(count, part);
        work.Finish();
    }

    sealed class Work(int count, Action<int> part) : IThreadPoolWorkItem, IDisposable
    {
        readonly CountdownEvent left = new(count);
        int next, helpers = Environment.ProcessorCount - 2;
        Exception? failure;

        public void Execute()
        {
            // One helper calls the next, so that few come too late.
            if (Volatile.Read(ref next) < count - 1 && Interlocked.Decrement(ref helpers) >= 0)
                CallHelper();
            while (Volatile.Read(ref next) < count)
            {
                if (PatientThreads.IsCurrent && PatientThreads.AreTooSlow)
                {
                    // The quick take over, even if the hurry ends just now: whoever began the work may be the only patient one, and waits.
                    ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
                    return;
                }
                int i = Interlocked.Increment(ref next) - 1;
                if (i < count) Do(i);
            }
        }

        public void Finish()
        {
            Execute();
            left.Wait();
            if (failure is not null) ExceptionDispatchInfo.Throw(failure);
        }

        public void Dispose() => left.Dispose();

        void CallHelper()
        {
            if (PatientThreads.IsCurrent) PatientThreads.Queue(Execute);
            else ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: true);
        }

        void Do(int i)
        {
            try
            {
                part(i);
            }
            catch (Exception e)
            {
                failure ??= e;
            }
            left.Signal();
        }
    }
}
